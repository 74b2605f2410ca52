namespace Fenholt.UI;

/// <summary>Names the pig that will carry out the hero's next order, where the order cannot be undone.</summary>
public sealed class NamesNext : Component
{
    /// <summary>Receives the pig, and whether the player can choose another one.</summary>
    public required Func<UnitObject, bool, Phrase> words;

    [Inject(Optional = true)] Player? _hero = null;
    (UnitObject? Next, string? Trade, bool HasChoice) _told;
    Phrase _alone = Phrase.Empty;

    protected override void OnCreated() => _alone = Require<Label>().Phrase;

    protected override void OnFrame()
    {
        if (_hero?.recruitSystem is not { } squad) return;
        var now = (squad.Next, squad.Next?.unitTypeID, squad.BackRecruits.Count > 1);
        if (now == _told) return;
        _told = now;
        Require<Label>().Phrase = _told.Next is { } next ? words(next, _told.HasChoice) : _alone;
    }
}
