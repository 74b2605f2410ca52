namespace Fenholt.Story;

/// <summary>Writes on its object's label, and again when the player takes another device with other keys.</summary>
public sealed class TutorialText : InputAdapter
{
    ConversationConfiguration? _shown;

    public void Show(ConversationConfiguration text)
    {
        _shown = text;
        Require<Label>().Text = text.LocalizedText;
    }

    protected override void Adapt(InputDevice device)
    {
        if (_shown is not null) Show(_shown);
    }
}
