/*
 * Checks in which order a level initializes its modules, and that a failing or late module does
 * not disturb the others. Start registers test modules at a GlobalInitSystems and then creates a
 * world with that component, which runs the initialization. Each module writes its name and
 * whether a day was given into the shared diary, which the tests compare line by line.
 */
namespace Fenholt.Tests;

public sealed class LevelInitTests
{
    readonly List<string> _diary = [];
    readonly UserDataAccessService _data = Battlefield.ShippedNumbers();

    [Fact]
    public void Modules_are_initialized_in_order_even_if_one_fails()
    {
        // The turn decides before the order of registration, which counts only within one turn:
        // clock, breaks and waves stay in sequence, and waves still runs although breaks throws.
        Start(("units", InitOrder.Units), ("clock", InitOrder.MainModules), ("walls", InitOrder.Buildings),
            ("breaks", InitOrder.MainModules), ("waves", InitOrder.MainModules), ("lessons", InitOrder.Tutorial));
        Assert.Equal(["lessons day", "clock day", "breaks day", "waves day", "walls day", "units day"], _diary);
    }

    [Fact]
    public void Modules_that_register_during_initialization_are_ignored()
    {
        Start(("walls", InitOrder.Buildings), ("brings a guest", InitOrder.MainModules));
        Assert.Equal(["brings a guest day", "walls day"], _diary);
    }

    [Theory]
    [InlineData(null)]
    [InlineData(10)]
    public void Modules_are_initialized_even_without_a_valid_day(int? day)
    {
        var progress = _data.tryGetSetData("map-1", "set-1")!.progress;
        // Null leaves the set without a try, and 10 lies behind the last day, which is 9.
        progress.curren_set_try = day is { } number ? new() { day_num = number } : null;
        Start(("walls", InitOrder.Buildings));
        Assert.Equal(["walls no day"], _diary);
    }

    void Start(params (string Name, InitOrder Turn)[] modules)
    {
        var init = new GlobalInitSystems();
        foreach (var (name, turn) in modules) init.order.AddToInitOrder(new Module(name, turn, _diary, init));
        using var world = TestLevel.With(bindings => bindings.Bind(_data), new SceneObject { Components = { init } });
    }

    sealed class Module(string name, InitOrder turn, List<string> diary, GlobalInitSystems init) : IOrderedInitializable
    {
        public InitOrder initOrder => turn;

        public void PerformInit(LevelStart start)
        {
            // Written before the throw below, so a failing module is in the diary too.
            diary.Add($"{name} {(start.Day is null ? "no day" : "day")}");
            if (name == "brings a guest") init.order.AddToInitOrder(new Module("guest", InitOrder.Units, diary, init));
            if (name == "breaks") throw new InvalidOperationException();
        }
    }
}
