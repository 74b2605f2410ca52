/*
 * Turns placeholders in conversation lines into key names that suit the current input device,
 * using one table row for each action.
 */
namespace Fenholt.Scenes;

/// <summary>Lines that call keys by the names on the device in use: write {walk} and the like.</summary>
public sealed class KeyNames : Component
{
    static readonly (string Action, string Qwerty, string Azerty, string Gamepad)[] s_names =
    [
        ("{walk}", "A and D", "Q and D", "the left stick"), ("{run}", "Shift", "Shift", "the right trigger"),
        ("{call}", "W", "Z", "the right stick up"), ("{send}", "S", "S", "the right stick down"),
        ("{use}", "F", "F", "A"), ("{throw}", "1", "1", "X"), ("{bag}", "I", "I", "Back"),
    ];

    /// <summary>
    /// Keeps the raw text and fills it inside a function, so the device is looked up whenever the
    /// function is called and not when the line is built.
    /// </summary>
    public ConversationLine Line(params string[] texts) =>
        new([.. texts.Select(text => new ConversationConfiguration { Text = text, LocalizedString = () => Fill(text) })]);

    /// <summary>
    /// Without an AdapterContext, or with a device not listed, the QWERTY names are used. On an
    /// AZERTY keyboard "{call}" becomes "Z". Placeholders that are not in the table stay as they
    /// are.
    /// </summary>
    string Fill(string text)
    {
        var device = World.Scenes.Find<AdapterContext>(includeInactive: true)?.CurrentInputDevice;
        foreach (var name in s_names)
            text = text.Replace(name.Action, device switch { InputDevice.Joystick => name.Gamepad, InputDevice.Keyboard_AZERTY => name.Azerty, _ => name.Qwerty });
        return text;
    }
}
