namespace Fenholt.Units;

/// <summary>A variant of a looping movement, such as another way to swing the axe. It plays until the next variant of the chain begins.</summary>
/// <param name="ChainPosition">How many rounds of the loop are played before this variant.</param>
public readonly record struct AnimsChainMember(int ChainPosition, float SelectorValue);

/// <summary>Chooses at random the round from which a variant plays.</summary>
public readonly record struct AnimsChainMemberFactory(int From, int To, float SelectorValue)
{
    public AnimsChainMember Create(GameRandom chance) => new(chance.Range(Math.Min(From, To), Math.Max(From, To) + 1), SelectorValue);
}

public sealed record AnimsChainFactory(params AnimsChainMemberFactory[] Members)
{
    /// <summary>If two variants draw the same round, the later one wins.</summary>
    public AnimsChainMember[] CreateNewAnimsChain(GameRandom chance) =>
        [.. Members.Select(member => member.Create(chance)).OrderBy(static member => member.ChainPosition)];
}

/// <summary>Adds variety to long, repetitive work: blends from one variant of the movement to the next, round by round.</summary>
/// <param name="selector">The float parameter by which the state blends.</param>
/// <param name="offset">The float parameter with the fraction of the clip at which the figure started.</param>
/// <param name="isTransitionNormalized">Whether the transition is a fraction of the clip instead of seconds.</param>
public sealed class AnimsChainBehaviour(
    string selector, string offset, AnimsChainFactory factory, float transitionDuration = 0.3f, bool isTransitionNormalized = false) : AnimatorBehaviour
{
    AnimsChainMember[] _chain = [];
    int _round;
    float _offset, _from, _to, _passed, _glides;

    public override void OnEnter(Animator animator, AnimatorStateInfo state)
    {
        _offset = animator.GetFloat(offset);
        Begin(animator);
    }

    public override void OnFrame(Animator animator, AnimatorStateInfo state)
    {
        var last = _chain.Length > 0 ? _chain[^1].ChainPosition : 0;
        var round = (int)(state.NormalizedTime - (1 - _offset)) % (last + 1);
        if (round != _round)
        {
            _round = round;
            (_from, _to, _passed) = (_to, Current, 0);
            _glides = transitionDuration * (isTransitionNormalized ? state.Length : 1);
        }
        if (_passed >= _glides) return;
        _passed += animator.World.Time.Delta;
        animator.SetFloat(selector, float.Lerp(_from, _to, MathF.Min(_passed / _glides, 1)));
    }

    public override void OnExit(Animator animator, AnimatorStateInfo state) => Begin(animator);

    float Current => _chain.Length == 1 ? _chain[0].SelectorValue : _chain.LastOrDefault(member => member.ChainPosition <= _round).SelectorValue;

    void Begin(Animator animator)
    {
        _chain = factory.CreateNewAnimsChain(animator.World.Random);
        _round = 0;
        (_from, _to, _passed, _glides) = (Current, Current, 0, 0);
        animator.SetFloat(selector, _to);
    }
}
