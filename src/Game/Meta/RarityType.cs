/*
 * Lists the rarities that RarityConfigData carries and RarityLookup finds by name.
 */
namespace Fenholt.Meta;

public enum RarityType { Common, Uncommon, Rare, Mystic }
