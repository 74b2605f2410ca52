/*
 * Turns a ring of heroes and keeps the inventory on the one in front. Init connects the buttons
 * and chooses the first hero; each click moves the index by one, sets up the inventory through
 * ChooseHero and then sends the pictures to their new places. With two or more heroes,
 * heroesCoordinates needs at least one position for each.
 */
namespace Fenholt.Meta;

/// <summary>A carousel of the heroes whose equipment can be shown.</summary>
public sealed class InventoryPlayerSwitcher : Component
{
    const float Seconds = 1;

    static readonly Vector2 s_behind = new(0.85f);

    public required Button LeftPointer;
    public required Button RightPointer;
    public List<HeroVisual> heroes = [];
    public required InventorySetup inventorySetup;

    /// <summary>The positions in the carousel, starting with the one in front.</summary>
    public List<Vector2> heroesCoordinates = [];

    int _choosedHeroIndex;

    public HeroVisual? choosedHeroVisual { get; private set; }

    public void Init(string choosedHeroId)
    {
        LeftPointer.onClick.AddListener(ClickRightPointer);
        RightPointer.onClick.AddListener(ClickLeftPointer);
        var index = heroes.FindIndex(hero => hero.HeroID == choosedHeroId);
        // An unknown id leaves the buttons connected but no hero chosen.
        if (index < 0)
        {
            Log.Error($"There is no picture of the hero \"{choosedHeroId}\"");
            return;
        }
        ChooseHero(index);
        UpdateHeroPositionsAndStates(rightClick: false);
    }

    public void ChooseHero(int id)
    {
        (_choosedHeroIndex, choosedHeroVisual) = (id, heroes[id]);
        inventorySetup.SetupToManageHero(choosedHeroVisual.HeroID);
    }

    public void ClickLeftPointer()
    {
        ChooseHero((_choosedHeroIndex + 1) % heroes.Count);
        UpdateHeroPositionsAndStates(rightClick: false);
    }

    public void ClickRightPointer()
    {
        // Adding the count keeps the index from turning negative: with three heroes, 0 goes to (0
        // + 3 - 1) % 3 = 2.
        ChooseHero((_choosedHeroIndex + heroes.Count - 1) % heroes.Count);
        UpdateHeroPositionsAndStates(rightClick: true);
    }

    public void UpdateHeroPositionsAndStates(bool rightClick)
    {
        if (heroes.Count < 2) return;
        for (var place = 0; place < heroes.Count; place++)
        {
            // With index 1 of three heroes chosen, places 0, 1 and 2 go to heroes 1, 2 and 0.
            var hero = heroes[(_choosedHeroIndex + place) % heroes.Count];
            hero.Require<UIRect>().AnchoredTo(heroesCoordinates[place], Seconds).Unscaled();
            hero.ChangeColor(hero.isUnlocked, isMain: place == 0, Seconds);
            hero.ChangeScale(place == 0 ? Vector2.One : s_behind);
        }
    }
}
