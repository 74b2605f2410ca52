/*
 * Provides a process that can be killed in the middle of saving, and the check whether the file
 * left behind comes from one single save.
 */
namespace Fenholt.Tests;

/// <summary>Saves repeatedly until it is killed, each time with another number in all places.</summary>
static class SavingProgram
{
    public static UserDataLocalSaverAndLoader SaveIn(string folder) => new(folder, "/UserData.txt");

    public static void Run(string folder)
    {
        var save = SaveIn(folder);
        for (var number = 1; ; number++)
        {
            save.setUserData(Document(number));
            save.SaveDataLocally();
        }
    }

    /// <summary>
    /// A mixture of two saves would contain two different numbers. Numbers start at 1, so a
    /// document with the default 0 is rejected too.
    /// </summary>
    public static bool IsWhole(UserFullData document) =>
        document.all_attempts_count > 0 && document.resources!.Values.All(currency => currency.value == document.all_attempts_count);

    static UserFullData Document(int number)
    {
        // 2002 currencies make the document large, so that writing it takes longer.
        string[] currencies = ["coins", "gems", .. Enumerable.Range(0, 2000).Select(i => $"currency-{i}")];
        return UserDocuments.Complete(new()
        {
            all_attempts_count = number,
            resources = new(currencies.Select(name => KeyValuePair.Create(name, new GameCurrencyData { value = number }))),
        });
    }
}
