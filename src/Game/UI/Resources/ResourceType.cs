/*
 * Lists the resource kinds by which icons are found and named.
 */
namespace Fenholt.UI;

public enum ResourceType { Coins, Gems, Expirience, Units }
