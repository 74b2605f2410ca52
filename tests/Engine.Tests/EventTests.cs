/*
 * Checks that Invoke works on the listeners present when it starts: Once clears the list midway,
 * yet "other" is still heard, while the added "new" is heard only at the next Invoke.
 */
namespace Fenholt.Engine.Tests;

public class EventTests
{
    [Fact]
    public void Listeners_can_be_added_and_removed_while_an_event_is_raised()
    {
        var heard = new List<string>();
        SceneEvent told = [() => heard.Add("scene")];
        told.AddListener(Once);
        told.AddListener(() => heard.Add("other"));

        told.Invoke();
        Assert.Equal(["scene", "once", "other"], heard);
        heard.Clear();
        told.Invoke();
        Assert.Equal(["scene", "new"], heard);

        void Once()
        {
            heard.Add("once");
            told.RemoveAllListeners();
            told.AddListener(() => heard.Add("new"));
        }
    }
}
