namespace Fenholt.Practice;

/// <summary>Sets off one movement whenever the object appears.</summary>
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

/// <summary>Lets a crowd of the same begin at different moments.</summary>
public sealed class CycleOffset : Component
{
    public string parametrName = "";

    protected override void OnCreated() => Require<Animator>().SetFloat(parametrName, World.Random.Value);
}

/// <summary>Hurries an animation for a while, and slows it as much after that.</summary>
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
