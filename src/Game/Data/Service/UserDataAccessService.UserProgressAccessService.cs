/*
 * Answers questions about the player's progress from the service's current document, with map 1
 * and set 1 as the active ones, and looks the data up again at each call instead of keeping it.
 */
namespace Fenholt.Data;

public sealed partial class UserDataAccessService
{
    public sealed class UserProgressAccessService(UserDataAccessService service)
    {
        UserProgressAccessor Progress => service.dataAccessor.user_progress;

        public string current_active_map => DataStrings.Levels.genMapIdByNum(1);
        public string current_active_set => DataStrings.Levels.genSetIdByNum(1);

        /// <summary>Null if the player has not started the set.</summary>
        public SetTryProgressData? CurrentTry => service.tryGetSetData(current_active_map, current_active_set)?.progress.curren_set_try;

        /// <summary>Counted from 0.</summary>
        public int current_active_day
        {
            get
            {
                // A set without a current try counts as day 0. A set missing from the document is
                // logged and thrown instead, so that it cannot pass for the first day; CurrentTry
                // returns null in both cases.
                if (service.tryGetSetData(current_active_map, current_active_set) is { } set) return set.progress.curren_set_try?.day_num ?? 0;
                Log.Error($" Error: Can't find set \"{current_active_set}\" in map \"{current_active_map}\"");
                throw new InvalidOperationException(
                    $"current_active_day get failed. set \"{current_active_set}\" or map \"{current_active_map}\" not found");
            }
        }

        public UserProgressAccessor.Inventory inventory => Progress.inventory;
        public UpgradesPriceDataAccessor Prices => Progress.user_prices;

        /// <param name="heroID">The local id, such as "warrior".</param>
        public HeroDataAccessor? getHero(string heroID) =>
            Progress.getHeroData($"{service.dataAccessor.uid}-{DataStrings.Hero.getHeroDataNumByLocalID(heroID)}");

        public HeroDataAccessor? getCurrentChoosedHero() => getHero(service.choosedHeroId);

        /// <summary>
        /// Null if the document lacks the map or the set. Each call builds a new module, so callers
        /// do not share an instance.
        /// </summary>
        public SetProgressStateModule? getSetProgressStateModule(string mapID, string setID) =>
            service.tryGetSetData(mapID, setID) is { } set ? new(set, service) : null;
    }
}
