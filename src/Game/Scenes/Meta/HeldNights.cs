using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>Tells under the moon how often all ten nights have been held, and that it does not become easier.</summary>
public sealed class HeldNights : Component
{
    UserDataAccessService _data = null!;

    [Inject]
    void Construct(UserDataAccessService data) => _data = data;

    public static SceneObject Build()
    {
        var line = Caption(new UIRect { Anchor = Anchors.Top, AnchoredPosition = new(0, -204), Size = new(900, 44) }, "", Look.Small);
        line.Add(new HeldNights());
        return line;
    }

    protected override void OnEnabled()
    {
        var times = _data.dataAccessor.all_sets_pass_count;
        Require<Label>().Phrase = times > 0 ? Phrase.Of("map.nights-held", ("times", times)) : Phrase.Empty;
    }
}
