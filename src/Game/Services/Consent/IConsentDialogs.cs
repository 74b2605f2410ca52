namespace Fenholt.Services;

/// <summary>A part of a dialog: something to switch, or a button that leads on.</summary>
/// <param name="IsOn">How the switch stands at first; none: there is a button instead.</param>
public sealed record ConsentSection(string Id, Phrase Title, Phrase Description, bool? IsOn = null, Phrase? Button = null, Action? OnButton = null);

/// <summary>Shows what the player has to read or to decide about his data.</summary>
public interface IConsentDialogs
{
    /// <summary>Ends when the player has accepted.</summary>
    Task ShowTerms(Phrase privacyPolicy, Phrase termsOfService);

    /// <summary>Ends when the player has closed it, with how each switch stands then.</summary>
    Task<IReadOnlyDictionary<string, bool>> Show(IReadOnlyList<ConsentSection> sections, IReadOnlyList<Phrase> policies);

    /// <summary>Shows what lies at an address.</summary>
    void Open(string address);
}
