/*
 * Sends two events through one bus to listeners that write their names into a shared diary, so
 * that the diary shows who was called and in which order.
 */
namespace Fenholt.Tests;

public class GameEventBusTests
{
    sealed class Listener(string name, List<string> diary, Action? also = null) : IHears<SaveStateEvent>, IHears<GoToMetaEvent>
    {
        public void OnEvent(SaveStateEvent _)
        {
            diary.Add(name);
            also?.Invoke();
        }

        public void OnEvent(GoToMetaEvent _) => diary.Add($"{name} leaves");
    }

    [Fact]
    public void Each_listener_receives_an_event_once_in_order_even_if_another_fails()
    {
        var diary = new List<string>();
        var bus = new GameEventBus();
        var late = new Listener("late", diary);
        // This listener registers another one while the event is being delivered; late gets the
        // next event but not this one.
        var first = new Listener("a", diary, () => bus.Register(late));
        bus.Register(first);
        // A repeated registration must not lead to a second call.
        bus.Register(first);
        bus.Register(new Listener("b", diary, () => throw new InvalidOperationException()));
        bus.Register(new Listener("c", diary));

        bus.PostEvent(new SaveStateEvent());
        Assert.Equal(["a", "b", "c"], diary);
        bus.PostEvent(new GoToMetaEvent(true, DateTime.Now));
        Assert.Equal(["a leaves", "b leaves", "c leaves", "late leaves"], diary[3..]);
    }
}
