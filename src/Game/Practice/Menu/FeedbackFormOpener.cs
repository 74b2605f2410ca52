namespace Fenholt.Practice;

public static class FeedbackFormOpener
{
    /// <summary>The form's address; none: there is no form yet.</summary>
    public static readonly string Address = "";

    public static void OpenFeedbackForm(AppHost host)
    {
        if (Address != "") host.OpenPage(Address);
    }
}
