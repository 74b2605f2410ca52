namespace Fenholt.Services;

/// <summary>One entry of a dialog: a switch, or a button that opens another page.</summary>
/// <param name="IsOn">The initial state of the switch. Null for a button.</param>
public sealed record ConsentSection(string Id, Phrase Title, Phrase Description, bool? IsOn = null, Phrase? Button = null, Action? OnButton = null);

/// <summary>Shows the dialogs about the player's data.</summary>
public interface IConsentDialogs
{
    /// <summary>Returns when the player has accepted.</summary>
    Task ShowTerms(Phrase privacyPolicy, Phrase termsOfService);

    /// <summary>Returns the state of each switch when the player closes the dialog.</summary>
    Task<IReadOnlyDictionary<string, bool>> Show(IReadOnlyList<ConsentSection> sections, IReadOnlyList<Phrase> policies);

    /// <summary>Shows the page at an address.</summary>
    void Open(string address);
}
