/*
 * Holds two independent displays that work in every frame: one shows the path of the selected
 * control in a label, the other logs the opacity of its own object's sprite.
 */
using System.Globalization;

namespace Fenholt.Developer;

/// <summary>Shows which control is selected for keys and gamepad.</summary>
public sealed class DEBUG_CurrentSelectedUIObject : Component
{
    public Label? text;

    public SceneObject? _selectedUIObject { get; private set; }

    protected override void OnFrame()
    {
        _selectedUIObject = World.Interface.Selection.Now?.Object;
        // Without a selection the label becomes empty.
        text?.Text = _selectedUIObject?.Path ?? "";
    }
}

public sealed class DEBUG_ImageOpacityLog : Component
{
    SpriteRenderer _spriteRenderer = null!;

    protected override void OnFirstRun() => _spriteRenderer = Require<SpriteRenderer>();

    /// <summary>
    /// The invariant culture writes 0.5 with a point on every system.
    /// </summary>
    protected override void OnFrame() => Log.Info(string.Create(CultureInfo.InvariantCulture, $"{Object.Name} alpha = {_spriteRenderer.Color.A}"));
}
