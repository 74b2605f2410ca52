namespace Fenholt.Scenes;

/// <summary>Texts that appear letter by letter, with a sound.</summary>
static class Writing
{
    /// <param name="inWorld">The sound gets quieter with the distance to the text.</param>
    public static DialoguePlayer On(SceneObject label, bool inWorld = false)
    {
        var pen = new AudioManager();
        label.Components.Add(Pieces.Heard(pen, everywhere: !inWorld));
        return label.Add(new DialoguePlayer { _textAppearAudioManager = pen, _textAppearAudioPool = Sounds.Letter });
    }
}
