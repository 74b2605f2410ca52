/*
 * Builds the spot beside a tent where a villager can be hired, joining a pay point, a spawn place
 * and the recruiting component under one root that is shown or hidden with the state of the tent.
 */
using static Fenholt.Scenes.TroopValues;

namespace Fenholt.Scenes;

/// <summary>The place beside a tent where villagers wait to be hired.</summary>
static class HirePoint
{
    const float AbovePig = 4.4f;

    public static SceneObject Build(Building tent)
    {
        // The pay point is both the purchase function of the recruit point and a child of the
        // root, so it disappears together with the root.
        var pay = PayPoint.Build("villager", Phrase.Of("pay.villager"), AbovePig, reach: 3, seenFrom: SeesVillagerWithin);
        var place = new SceneObject("Place");
        var root = new SceneObject("HirePoint")
        {
            Active = false,
            Position = new(tent.Position.X + BesideTent, Landscape.Ground, 0),
            Components =
            {
                new PigRecruitPoint
                {
                    buyFunc = pay, civilianTemplates = [Trades.Of(DataStrings.Units.Villager).Pig], civSpawnPoint = place.Transform,
                    timeForCivToSpawn = VillagerComesAfter,
                },
            },
            Children = { place, pay.Object },
        };
        // The root starts inactive, and this handler is what switches it. A tent that no longer
        // stands hides it again.
        tent.onStateChanged.Bind(state => root.SetActive(state.Stands()));
        return root;
    }
}
