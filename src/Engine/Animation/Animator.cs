using System.Numerics;

namespace Fenholt.Engine;

/// <summary>
/// Plays the states of a controller and poses the <see cref="Rig"/> on the same object. Without a rig, game code can
/// still read its states and receive clip events.
/// </summary>
public sealed class Animator : Component
{
    AnimatorController? _controller;
    float[] _values = [], _taken = [];
    LayerPlayer[] _layers = [];
    Dictionary<string, Clip>? _replacements;
    Rig? _rig;
    TimeBase _timeBase;
    float _nowhere;
    internal int PlaceInList = -1;

    /// <summary>Setting it starts the default states.</summary>
    public AnimatorController? Controller
    {
        get => _controller;
        set
        {
            _controller = value;
            value?.Prepare();
            _values = new float[value?.Parameters.Count ?? 0];
            _taken = new float[_values.Length];
            _layers = new LayerPlayer[value?.LayerCount ?? 0];
            for (var i = 0; i < _layers.Length; i++) _layers[i] = new LayerPlayer(this, value!.LayerAt(i), i);
            Reset();
        }
    }

    public float Speed { get; set; } = 1;

    /// <summary>Can be changed while the animator plays.</summary>
    public TimeBase TimeBase
    {
        get => _timeBase;
        set
        {
            if (_timeBase == value) return;
            var plays = PlaceInList >= 0;
            if (plays) World.Animations.Leave(this);
            _timeBase = value;
            if (plays) World.Animations.Join(this);
        }
    }

    /// <summary>Keeps the current state while the object is inactive, instead of resetting it.</summary>
    public bool KeepsState { get; init; }

    /// <summary>Listeners for the events of clips.</summary>
    public ClipEvents Events { get; init; } = [];

    public IReadOnlyList<AnimatorParameter> Parameters => _controller?.Parameters ?? [];

    internal float[] Values => _values;

    public static int HashOf(string name) => NameTable.NumberOf(name);

    public bool Has(string parameter) => Has(HashOf(parameter));
    public bool Has(int hash) => _controller?.IndexOf(hash) >= 0;

    public void SetBool(string parameter, bool value) => SetBool(HashOf(parameter), value);
    public void SetBool(int hash, bool value) => Value(hash) = value ? 1 : 0;
    public bool GetBool(string parameter) => GetBool(HashOf(parameter));
    public bool GetBool(int hash) => Value(hash) != 0;

    public void SetInt(string parameter, int value) => SetInt(HashOf(parameter), value);
    public void SetInt(int hash, int value) => Value(hash) = value;

    public void SetFloat(string parameter, float value) => SetFloat(HashOf(parameter), value);
    public void SetFloat(int hash, float value) => Value(hash) = value;
    public float GetFloat(string parameter) => GetFloat(HashOf(parameter));
    public float GetFloat(int hash) => Value(hash);

    public void SetTrigger(string parameter) => SetTrigger(HashOf(parameter));
    public void SetTrigger(int hash) => Value(hash) = 1;
    public void ResetTrigger(string parameter) => ResetTrigger(HashOf(parameter));
    public void ResetTrigger(int hash) => Value(hash) = 0;

    /// <summary>Returns -1 if the controller has no such layer.</summary>
    public int LayerIndex(string layer)
    {
        for (var i = 0; i < _layers.Length; i++)
            if (_layers[i].Layer.Name == layer)
                return i;
        return -1;
    }
    public float GetLayerWeight(int layer) => _layers[layer].Weight;
    public void SetLayerWeight(int layer, float weight) => _layers[layer].Weight = weight;

    public void Play(string state, int layer = 0, float normalizedTime = 0)
    {
        if (_layers[layer].Layer.Find(state) is { } found) _layers[layer].Enter(found, fade: 0, normalizedTime);
        else Log.Warning($"{this} has no state \"{state}\"");
    }

    public AnimatorStateInfo StateOf(int layer = 0) => _layers[layer].Info;

    /// <summary>2 while the state blends two clips, otherwise 1 or 0.</summary>
    public int PlayingClips(int layer = 0) => _layers[layer].PlayingClips;

    /// <summary>Plays another clip wherever the controller uses this one. Null restores the original.</summary>
    public void ReplaceClip(string name, Clip? by)
    {
        _replacements ??= [];
        if (by is null) _replacements.Remove(name);
        else _replacements[name] = by;
    }

    /// <summary>Returns to the default states and values immediately.</summary>
    public void Rebind()
    {
        foreach (var layer in _layers) layer.Leave();
        Reset();
        if (IsActiveAndEnabled) Advance(0);
    }

    internal Clip? Resolve(Clip? clip) =>
        clip is not null && _replacements is not null && _replacements.TryGetValue(clip.Name, out var other) ? other : clip;

    internal override void JoinSystem(World world)
    {
        _rig = Object.Get<Rig>();
        _rig?.Follow(this);
        world.Animations.Join(this);
    }

    internal override void LeaveSystem(World world)
    {
        world.Animations.Leave(this);
        if (!KeepsState && !Object.ActiveInHierarchy) Reset();
    }

    internal void Advance(float seconds)
    {
        foreach (var layer in _layers)
        {
            layer.Advance(seconds * Speed, _taken);
            if (!IsActiveAndEnabled) return;
        }
        // Cleared only after all layers have run, so that each of them can react to the same trigger.
        for (var i = 0; i < _taken.Length; i++)
        {
            if (_taken[i] == 0) continue;
            _values[i] = _taken[i] = 0;
        }
        _rig?.ForgetPose();
    }

    internal void DropAllTriggers()
    {
        for (var i = 0; i < _values.Length; i++)
            if (Parameters[i].Kind == ParameterKind.Trigger)
                _values[i] = 0;
    }

    internal void FillPose(Span<Vector4> pose, ReadOnlySpan<short> slotOfName)
    {
        pose.Clear();
        foreach (var layer in _layers) layer.AddTo(pose, slotOfName);
    }

    void Reset()
    {
        for (var i = 0; i < _values.Length; i++) _values[i] = Parameters[i].Default;
        Array.Clear(_taken);
        foreach (var layer in _layers) layer.Reset();
    }

    ref float Value(int hash)
    {
        var index = _controller?.IndexOf(hash) ?? -1;
        if (index >= 0) return ref _values[index];
        Log.Warning($"{this} has no parameter \"{NameTable.NameOf(hash)}\"");
        _nowhere = 0;
        return ref _nowhere;
    }
}
