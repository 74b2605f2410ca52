namespace Fenholt.Tests;

/// <summary>Whoever leaves a day has neither more nor less when he comes back than if he had stayed.</summary>
public sealed class WhatADayRemembersTests
{
    const int Day = 3;
    const float Noon = 10, Dusk = 16.3f, Night = 18.5f;
    const bool ByMap = false, ByEndOfProgram = true;

    static readonly Dictionary<string, Action<Stay>> s_moments = new()
    {
        ["nothing"] = static _ => { },
        ["a building is bought"] = static stay => Buy(stay, "tower-left-1"),
        ["the grove is paid"] = static stay => stay.Find<AcornTreeFarm>().buyFunc!.tryBuy(),
        ["a pig is bought from the caravan"] = static stay => stay.Find<Caravan>().buyFunc.tryBuy(),
        ["the pig in the stump is paid"] = static stay => stay.Find<PigStumpEventController>().buyFunc.tryBuy(),
        ["a potion lies there"] = static stay => stay.Scene.Container.Create(Templates.Potion, new Vector3(200, -4, 0)),
        ["heaps are gathered"] = static stay =>
        {
            foreach (var heap in stay.Scene.FindAll<FarmResources>().Where(static heap => heap.resources.Count > 1))
                ((GatherBag)heap.resources[0]).DropResource();
        },
        ["mushrooms are picked"] = static stay =>
        {
            foreach (var mushroom in stay.Scene.FindAll<Mushroom>().Take(4)) mushroom.PickUp(0.8f, stay.Find<ResourceManager>());
        },
        ["the caravan's chest is opened"] = static stay => stay.Find<Caravan_Chest>().OpenChest(),
        ["pigs follow"] = static stay =>
        {
            stay.GoTo(stay.Scene.FindAll<WoodCutterObject>()[0]);
            for (var calls = 0; calls < 2; calls++) stay.Press(Key.W);
        },
    };

    /// <summary>Only these may differ, and this is why.</summary>
    static readonly string[] s_alwaysMeant =
    [
        // The newcomer by the fire has got up, and a night begins anew.
        "pig woodcutter3: WoodCutterObject, health 60, free", "hour: 91",
    ];

    static readonly Dictionary<string, string[]> s_meant = new()
    {
        // He has not seen the hero yet whom he was to follow.
        ["the pig in the stump is paid"] = ["pig woodcutter4: WoodCutterObject, health 60, RecruitmentSystem"],
    };

    [Theory]
    [InlineData("nothing", Noon, ByMap)]
    [InlineData("nothing", Dusk, ByEndOfProgram)]
    [InlineData("nothing", Night, ByMap)]
    [InlineData("a building is bought", Noon, ByMap)]
    [InlineData("the grove is paid", Noon, ByEndOfProgram)]
    [InlineData("a pig is bought from the caravan", Noon, ByMap)]
    [InlineData("the pig in the stump is paid", Noon, ByMap)]
    [InlineData("a potion lies there", Noon, ByEndOfProgram)]
    [InlineData("heaps are gathered", Noon, ByMap)]
    [InlineData("mushrooms are picked", Noon, ByMap)]
    [InlineData("the caravan's chest is opened", Noon, ByMap)]
    [InlineData("pigs follow", Noon, ByMap)]
    public void Whoever_leaves_after(string moment, float hour, bool endsProgram)
    {
        using var log = new LogRecord();
        var stayed = Play(leaves: false);
        var left = Play(leaves: true);
        var isMeant = s_meant.GetValueOrDefault(moment, []);
        string[] wrong = [.. DayPicture.Compare(stayed, left).Where(line => !Array.Exists([.. s_alwaysMeant, .. isMeant], line.StartsWith)), .. log.Errors];
        Assert.True(wrong.Length == 0, string.Join("\n", wrong));

        SortedDictionary<string, string> Play(bool leaves)
        {
            using var stay = new Stay(Day, hour);
            s_moments[moment](stay);
            if (leaves) stay.LeaveAndComeBack(endsProgram);
            stay.Run(5);
            return DayPicture.Take(stay.Scene, stay.User);
        }
    }

    static void Buy(Stay stay, string id)
    {
        var building = stay.Building(id);
        building.Require<BuildingInitializer>().buildingActsPanel!.currentWindow!.buttons.OfType<BuildBut>().First().ButtonClick();
    }
}
