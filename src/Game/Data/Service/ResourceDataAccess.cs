/*
 * Reads and changes the user's currencies by name. Lookups go through Find, which logs an unknown
 * name and returns null; callers turn that into null, 0 or false. Increases and decreases both end
 * in Change, which also asks for a save.
 */
namespace Fenholt.Data;

/// <summary>The user's currencies by name.</summary>
public sealed class ResourceDataAccess(UserDataAccessService dataAccessService)
{
    /// <summary>
    /// Fetched on each use, because the resources dictionary of the accessor can be replaced.
    /// </summary>
    OrderedDictionary<string, GameCurrencyDataAccessor> Currencies => dataAccessService.dataAccessor.resources;

    public List<GameCurrencyDataAccessor> getAll() => [.. Currencies.Values];

    public GameCurrencyDataAccessor? getResource(string? resourceName)
    {
        if (!string.IsNullOrEmpty(resourceName)) return Find(resourceName);
        EngineHelper.ColorErrorLog("Resource name cannot be null or empty, resourceName");
        return null;
    }

    public int tryGetResourceCount(string? resourceName)
    {
        // An unknown currency also counts as 0, so the result alone does not tell it from an empty
        // one.
        if (!string.IsNullOrEmpty(resourceName)) return Find(resourceName)?.value ?? 0;
        EngineHelper.ColorErrorLog("Resource name cannot be null or empty, " + resourceName);
        return 0;
    }

    public bool tryIncreaseResourceCount(string resourceName, int amount)
    {
        if (Find(resourceName) is not { } currency) return false;
        Change(currency, amount);
        return true;
    }

    /// <returns>False if the user has less than that. Then nothing is taken.</returns>
    public bool tryDecreaseResourceCount(string resourceName, int amount)
    {
        // With 50 coins, taking 50 succeeds and leaves 0, while taking 51 returns false.
        if (Find(resourceName) is not { } currency || currency.value < amount) return false;
        Change(currency, -amount);
        return true;
    }

    /// <summary>Stops at the largest number, so that too many coins do not become a debt.</summary>
    void Change(GameCurrencyDataAccessor currency, int amount)
    {
        // Adds as long, since int would wrap: 2147483647 + 1 would become -2147483648, but here it
        // stays at 2147483647.
        currency.value = (int)Math.Clamp((long)currency.value + amount, int.MinValue, int.MaxValue);
        dataAccessService.saving.SaveSoon();
    }

    GameCurrencyDataAccessor? Find(string name)
    {
        if (Currencies.TryGetValue(name, out var currency)) return currency;
        Log.Error($"There is no currency with name {name} in user data");
        return null;
    }
}
