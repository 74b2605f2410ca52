/*
 * Hands web addresses to the host for opening; the methods for fixed pages pass their field's
 * address through OpenCustom.
 */
namespace Fenholt.Practice;

/// <summary>Opens web pages about the game.</summary>
public sealed class HyperlinksManager : Component
{
    public string discord = "";
    public string twitter = "";
    public string facebook = "";
    public string privatePolicy = "";

    AppHost _host = null!;

    /// <summary>
    /// Must run before a page is opened, since _host starts as null.
    /// </summary>
    [Inject]
    void Construct(AppHost host) => _host = host;

    public void OpenCustom(string websiteURL) => _host.OpenPage(websiteURL);
    public void OpenTwitter() => OpenCustom(twitter);
    public void OpenDiscord() => OpenCustom(discord);
    public void OpenFacebook() => OpenCustom(facebook);
    public void OpenPrivatePolicy() => OpenCustom(privatePolicy);
}
