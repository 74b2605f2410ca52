namespace Fenholt.Tests;

public sealed class LevelInitTests
{
    readonly List<string> _diary = [];
    readonly UserDataAccessService _data = Battlefield.ShippedNumbers();

    [Fact]
    public void Modules_start_in_the_order_of_their_numbers_whatever_one_of_them_does()
    {
        Start(("units", 7), ("clock", 2), ("walls", 3), ("breaks", 2), ("waves", 2), ("nobody", 0));
        Assert.Equal(["nobody day", "clock day", "breaks day", "waves day", "walls day", "units day"], _diary);
    }

    [Fact]
    public void Who_registers_while_the_others_start_is_left_out()
    {
        Start(("walls", 3), ("brings a guest", 2));
        Assert.Equal(["brings a guest day", "walls day"], _diary);
    }

    [Theory]
    [InlineData(null)]
    [InlineData(10)]
    public void Without_a_day_to_play_the_others_start_all_the_same(int? day)
    {
        var progress = _data.tryGetSetData("map-1", "set-1")!.progress;
        progress.curren_set_try = day is { } number ? new() { day_num = number } : null;
        Start(("walls", 3));
        Assert.Equal(["walls no day"], _diary);
    }

    void Start(params (string Name, int Number)[] modules)
    {
        var init = new GlobalInitSystems();
        foreach (var (name, number) in modules) init.order.AddToInitOrder(new Module(name, number, _diary, init));
        using var world = TestLevel.With(bindings => bindings.Bind(_data), new SceneObject { Components = { init } });
    }

    sealed class Module(string name, int number, List<string> diary, GlobalInitSystems init) : IOrderedInitializable
    {
        public int initOrder => number;

        public void PerformInit(IReadOnlyDictionary<string, object?> initializeArgs)
        {
            Assert.Equal(["Map", "MapConfig", "Set", "Day"], initializeArgs.Keys);
            diary.Add($"{name} {(initializeArgs["Day"] is DayArgs ? "day" : "no day")}");
            if (name == "brings a guest") init.order.AddToInitOrder(new Module("guest", 5, diary, init));
            if (name == "breaks") throw new InvalidOperationException();
        }
    }
}
