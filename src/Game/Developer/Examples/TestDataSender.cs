/*
 * Writes a chosen number of attempts to the user data when a flag is set, and logs the user's
 * cloud document on request.
 */
namespace Fenholt.Developer;

public sealed class TestDataSender : DataExample
{
    public bool send;
    public int attempCount;

    protected override void OnFrame()
    {
        if (!send) return;
        // Cleared at once, so setting the flag leads to one write and not one per frame.
        send = false;
        Data.dataAccessor.all_attempts_count = attempCount;
    }

    [ButtonMethod("Log the cloud's document")]
    public void GetUser() => World.Tasks.Forget(LogUser());

    async Task LogUser()
    {
        if (Data.Cloud is not { } cloud)
        {
            Log.Error("There is no cloud here");
            return;
        }
        var user = await cloud.Database.GetAsync("users", Data.dataAccessor.uid);
        Log.Info("Received user");
        // A missing document counts as empty and logs no fields.
        foreach (var (field, value) in user ?? []) Log.Info($"{field}: {value}");
    }
}
