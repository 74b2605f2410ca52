using System.Collections;

namespace Fenholt.Engine;

public enum ParameterKind { Bool, Trigger, Int, Float }

public sealed record AnimatorParameter(string Name, ParameterKind Kind, float Default = 0)
{
    public int Hash { get; } = Animator.HashOf(Name);
}

/// <summary>
/// A table of states that many animators share. The first state of a layer is its default. Layers are applied in
/// list order, and each moves only the parts that its clips have keys for.
/// </summary>
public sealed class AnimatorController
{
    readonly Dictionary<int, int> _indexOfHash = [];
    readonly List<AnimatorParameter> _parameters = [];
    bool _isReady;

    public string[] Bools { init => Declare(value, ParameterKind.Bool); }

    /// <summary>Each stays set until a transition uses it or it is reset.</summary>
    public string[] Triggers { init => Declare(value, ParameterKind.Trigger); }
    public string[] Ints { init => Declare(value, ParameterKind.Int); }

    /// <summary>A start value other than 0 follows the name: <c>"ReloadSpeed=1"</c>.</summary>
    public string[] Floats { init => Declare(value, ParameterKind.Float); }

    public IReadOnlyList<AnimatorParameter> Parameters => _parameters;

    /// <summary>The states of the first layer.</summary>
    public AnimatorLayer States { get; init; } = new("Base");

    /// <summary>Layers above the first one.</summary>
    public IReadOnlyList<AnimatorLayer> Layers { get; init; } = [];

    internal int LayerCount => 1 + Layers.Count;
    internal AnimatorLayer LayerAt(int index) => index == 0 ? States : Layers[index - 1];
    internal int IndexOf(int hash) => _indexOfHash.GetValueOrDefault(hash, -1);

    /// <summary>Resolves names to indices once, so that a wrong name fails at the start and not in the middle of a fight.</summary>
    internal void Prepare()
    {
        if (_isReady) return;
        for (var i = 0; i < LayerCount; i++) LayerAt(i).Prepare(this);
        _isReady = true;
    }

    internal int Find(string parameter) => IndexOf(Animator.HashOf(parameter)) is >= 0 and var index
        ? index
        : throw new ArgumentException($"The animator has no parameter \"{parameter}\"");

    void Declare(string[] names, ParameterKind kind)
    {
        foreach (var text in names)
        {
            var (name, value) = text.Split('=') is [var first, var second] ? (first, float.Parse(second)) : (text, 0);
            _indexOfHash.Add(Animator.HashOf(name), _parameters.Count);
            _parameters.Add(new AnimatorParameter(name, kind, value));
        }
    }
}

public sealed class AnimatorLayer(string name, float weight = 1, bool adds = false) : IEnumerable<AnimatorState>
{
    readonly List<AnimatorState> _states = [];

    public string Name { get; } = name;

    /// <summary>The initial weight; code can change it on each animator.</summary>
    public float Weight { get; } = weight;

    /// <summary>Adds its movement to the layers below instead of replacing theirs.</summary>
    public bool Adds { get; } = adds;

    internal AnimatorState Default => _states.Find(static state => !state.IsAny) ?? throw new InvalidOperationException($"Layer \"{Name}\" has no state");
    internal AnimatorState? Any { get; private set; }

    public void Add(AnimatorState state)
    {
        _states.Add(state);
        if (state.IsAny) Any = state;
    }

    public void Add(IEnumerable<AnimatorState> states)
    {
        foreach (var state in states) Add(state);
    }

    public AnimatorState? Find(string state) => _states.Find(candidate => candidate.Name == state);

    public IEnumerator<AnimatorState> GetEnumerator() => _states.GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    internal void Prepare(AnimatorController controller)
    {
        foreach (var state in _states) state.Prepare(controller, this);
    }
}
