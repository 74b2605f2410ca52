namespace Fenholt.Meta;

/// <summary>How coins are paid for.</summary>
public enum BuyType { None, Golds, Gems, Ads }
