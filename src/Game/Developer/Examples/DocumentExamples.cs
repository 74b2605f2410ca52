/*
 * Shows how to change the player's coins and settings through the user data service, and how to
 * turn the whole data object into fields for the cloud.
 */
namespace Fenholt.Developer;

public sealed class WorkingWithResourcesExample : DataExample
{
    [ButtonMethod("Earn 30 coins and spend 20")]
    public void DoSomething()
    {
        const string coins = DataStrings.Resources.coins;
        Log.Info($"Coins: {Data.resources.tryGetResourceCount(coins)}");
        // With 50 coins at first, the count goes to 80 and then to 60, if both attempts succeed.
        Data.resources.tryIncreaseResourceCount(coins, 30);
        Data.resources.tryDecreaseResourceCount(coins, 20);
        Log.Info($"Coins: {Data.resources.tryGetResourceCount(coins)}");
    }
}

public sealed class WorkWithSettingsExample : DataExample
{
    [ButtonMethod("Change the settings")]
    public void ChangeSettings()
    {
        var settings = Data.getUserSettings();
        (settings.quality, settings.joystick_type) = (0, UserData.JoystickType.Default);
    }
}

public sealed class DataTestConverter : DataExample
{
    [ButtonMethod("Log what the cloud would get")]
    public void CreateSave()
    {
        // The fields are only logged here, and nothing is sent.
        var fields = DataObjectsConvertor.CreateFirestoreDataFromObject(Data.dataAccessor.data, true, FieldVisibility.WriteToFirestoreData, false)!;
        Log.Info(string.Join(", ", fields.Select(static field => $"{field.Key}: {field.Value}")));
    }
}
