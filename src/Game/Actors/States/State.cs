namespace Fenholt.Actors;

/// <summary>Lets a state keep its current work in the saved record of the unit that owns the machine.</summary>
public delegate void changeArgsDelegate(string header, IReadOnlyList<string>? arguments, bool isBusy);

/// <summary>One way of behaving. The machine runs the current state and asks it who comes next.</summary>
public abstract class State : Component
{
    /// <summary>Found by this in the machine, and saved with some units: never rename one.</summary>
    public string stateID { get; init; } = "";

    public changeArgsDelegate? changeStateArgsFunc { get; private set; }

    /// <summary>Itself to stay, another state of the machine to switch, none to stay as well.</summary>
    public abstract State? RunCurrentState();

    public virtual void Init(IReadOnlyList<object?>? arguments) =>
        EngineHelper.ColorLog("Called not implemented init state");

    public virtual State? RunCurrentStateCustomUpdate() => this;
    public virtual void RunOnStart() { }
    public virtual void RunOnExit() { }

    public void setChangeStateArgsFun(changeArgsDelegate? function) => changeStateArgsFunc = function;
    public void ClearStateData() => changeStateArgsFunc?.Invoke("stateManager", null, false);
}
