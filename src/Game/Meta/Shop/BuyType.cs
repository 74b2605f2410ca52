namespace Fenholt.Meta;

/// <summary>What coins are paid with.</summary>
public enum BuyType { None, Golds, Gems, Ads }
