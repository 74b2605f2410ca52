namespace Fenholt.Scenes;

/// <summary>Texts that write themselves, and are heard while they do.</summary>
static class Writing
{
    /// <param name="inWorld">Heard from where it stands.</param>
    public static DialoguePlayer On(SceneObject label, bool inWorld = false)
    {
        var pen = new AudioManager();
        label.Components.Add(Pieces.Heard(pen, everywhere: !inWorld));
        return label.Add(new DialoguePlayer { _textAppearAudioManager = pen, _textAppearAudioPool = Sounds.Letter });
    }
}
