namespace Fenholt.Practice;

/// <summary>Starts an animation whenever the object is activated.</summary>
public sealed class AnimationPreviewAnimator : Component
{
    public string animationParameter = "";

    protected override void OnEnabled()
    {
        var animator = Require<Animator>();
        foreach (var parameter in animator.Parameters)
        {
            if (parameter.Name != animationParameter) continue;
            if (parameter.Kind == ParameterKind.Trigger) animator.SetTrigger(parameter.Hash);
            else if (parameter.Kind == ParameterKind.Bool) animator.SetBool(parameter.Hash, true);
        }
    }
}

/// <summary>Starts the animation at a random point, so that copies do not move in unison.</summary>
public sealed class CycleOffset : Component
{
    public string parametrName = "";

    protected override void OnCreated() => Require<Animator>().SetFloat(parametrName, World.Random.Value);
}

/// <summary>Speeds an animation up for a while, and then slows it down by the same factor.</summary>
public sealed class AnimationSpeedVariator : Component
{
    public float coefficient = 1;
    public bool randomSpeed;

    Animator _animator = null!;
    float _speed;
    bool _cooldown;

    protected override void OnCreated() => _animator = Require<Animator>();

    public void VariateSpeed(float time)
    {
        if (_cooldown) return;
        _speed = randomSpeed ? World.Random.Range(0.5f, 2) : coefficient;
        _animator.Speed = _speed;
        _cooldown = true;
        Delay(time, RestoreSpeed);
    }

    public void RestoreSpeed()
    {
        _animator.Speed = 1 / (_speed > 0 ? _speed : coefficient);
        _cooldown = false;
    }

    public void DefaultSpeed() => _animator.Speed = 1;
}
