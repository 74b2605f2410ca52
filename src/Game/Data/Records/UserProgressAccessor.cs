/*
 * Gives access to the maps, heroes, prices and items of a user. The constructor builds the
 * accessors once from the record, so an entry put into the record later gets none by itself.
 * Inventory therefore keeps two collections: accessors in _items for reading, and records in
 * user_inventory for saving.
 */
namespace Fenholt.Data;

public sealed class UserProgressAccessor : DataAccessor<UserProgressData>
{
    public UserProgressAccessor(UserProgressData data, string userID, FirestoreDataPosition dataPos) : base(data, userID, dataPos)
    {
        // Each new accessor starts with the first hero selected. The value goes straight into the
        // record, so onHeroChanges is not raised.
        data.choosed_hero = DataStrings.Hero.heroesIDs[0];
        maps = fillDataAccessorsDict(data.maps, "maps", dataPos, userID, (record, user, pos) => new GameMapDataAccessor(record, user, pos));
        user_heroes = fillDataAccessorsDict(data.user_heroes, "user_heroes", dataPos, userID,
            (record, user, pos) => new HeroDataAccessor(record, user, pos));
        user_prices = new(data.user_prices ??= new(), userID, Inside(dataPos, "user_prices", isListPos: true));
        // Inventory reads _data, dataPosition and _userID of this object, which the base
        // constructor has set by now.
        inventory = new(this);
    }

    public event Action? onHeroChanges;

    public OrderedDictionary<string, GameMapDataAccessor> maps { get; }
    public OrderedDictionary<string, HeroDataAccessor> user_heroes { get; }
    public UpgradesPriceDataAccessor user_prices { get; set; }
    public Inventory inventory { get; }

    public string choosed_hero_id
    {
        get => _data.choosed_hero ?? "";
        set
        {
            // Set reports whether it took the value, so choosing the current hero again does not
            // alert the listeners.
            if (Set(ref _data.choosed_hero, value)) onHeroChanges?.Invoke();
        }
    }

    /// <param name="heroId">The hero's key in the document, not the local id.</param>
    public HeroDataAccessor? getHeroData(string heroId) => user_heroes.GetValueOrDefault(heroId);

    /// <summary>The user's items.</summary>
    public sealed class Inventory
    {
        readonly UserProgressAccessor _progress;
        readonly OrderedDictionary<string, ItemInfoAccessor> _items;

        internal Inventory(UserProgressAccessor progress)
        {
            _progress = progress;
            _items = fillDataAccessorsDict(progress._data.user_inventory ??= [], "user_inventory", progress.dataPosition, progress._userID,
                (record, user, pos) => new ItemInfoAccessor(record, user, pos));
        }

        /// <summary>
        /// Builds a new list on each call. Adding to it does not change the inventory, but the
        /// accessors in it are the real ones.
        /// </summary>
        public List<ItemInfoAccessor> items => [.. _items.Values];

        /// <summary>
        /// Searches by the item's own id and not by the dictionary key. Null if there is no such
        /// item.
        /// </summary>
        public ItemInfoAccessor? FindItemData(string itemID) => _items.Values.FirstOrDefault(item => item.item_id == itemID);

        public void AddItemInInventory(ItemInfo item)
        {
            AddItemInInventoryOnlyForThisSession(item);
            // This entry is what makes the item lasting. The id must be new to the record, as Add
            // throws on an existing key.
            _progress._data.user_inventory!.Add(item.item_id!, item);
        }

        /// <summary>Adds an item that is not saved and disappears when the program ends.</summary>
        public void AddItemInInventoryOnlyForThisSession(ItemInfo item)
        {
            var position = Inside(Inside(_progress.dataPosition, "user_inventory", isListPos: true), item.item_id!);
            // Replaces an accessor with the same id and leaves the record's user_inventory
            // untouched.
            _items[item.item_id!] = new ItemInfoAccessor(item, _progress._userID, position);
        }
    }
}
