namespace Fenholt.Practice;

public static class FeedbackFormOpener
{
    /// <summary>The address of the form. Empty: there is none yet.</summary>
    public static readonly string Address = "";

    public static void OpenFeedbackForm(AppHost host)
    {
        if (Address != "") host.OpenPage(Address);
    }
}
