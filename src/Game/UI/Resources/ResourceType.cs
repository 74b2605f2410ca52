namespace Fenholt.Configs.Resource;

public enum ResourceType { Coins, Gems, Expirience, Units }
