namespace Fenholt.Meta;

public enum ResourceName { Coin, Gem }

/// <param name="DayCount">The day of the cycle, from 1.</param>
public sealed record RewardData(ResourceName Name, string Icon, int Count = 50, int DayCount = 1);
