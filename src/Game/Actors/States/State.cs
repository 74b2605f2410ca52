namespace Fenholt.Actors;

/// <summary>Saves the current work of a state in the record of the unit.</summary>
public delegate void changeArgsDelegate(string header, IReadOnlyList<string>? arguments, bool isBusy);

/// <summary>One kind of behaviour. The state machine runs the current state, which returns the next one.</summary>
public abstract class State : Component
{
    /// <summary>The id by which the state machine finds it. Some units save it, so it must not be renamed.</summary>
    public string stateID { get; init; } = "";

    public changeArgsDelegate? changeStateArgsFunc { get; private set; }

    /// <summary>Returns another state to switch to it, or itself or null to stay.</summary>
    public abstract State? RunCurrentState();

    public virtual void Init(IReadOnlyList<object?>? arguments) =>
        EngineHelper.ColorLog("Called not implemented init state");

    public virtual State? RunCurrentStateCustomUpdate() => this;
    public virtual void RunOnStart() { }
    public virtual void RunOnExit() { }

    public void setChangeStateArgsFun(changeArgsDelegate? function) => changeStateArgsFunc = function;
    public void ClearStateData() => changeStateArgsFunc?.Invoke("stateManager", null, false);
}
