namespace Fenholt.Engine.Tests;

public class EventTests
{
    [Fact]
    public void Listeners_may_come_and_go_while_an_event_is_told()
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
