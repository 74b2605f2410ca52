/*
 * Carries out item effects on the current hero. DoChange and UndoChange hand this handler to each
 * ItemFunction in list order, and functions call back into the methods for speed, clips and torch.
 * The hero's animator and the names of replaced clips are kept here, so that clips can be restored
 * later. Without a living hero, the effects are skipped with a warning.
 */
namespace Fenholt.Meta;

/// <summary>Applies the effects of items to the hero.</summary>
public sealed class PlayerChangeHandler : Component
{
    public Player? player;

    readonly List<string> _replacedClips = [];
    Animator? _playerAnimator;

    public void SetCurrentPlayableHeroToCustomize(Player? hero)
    {
        player = hero;
        if (hero is null) return;
        _playerAnimator = hero.animator;
        // The names were replaced on the previous hero's animator and mean nothing for the new
        // one.
        _replacedClips.Clear();
    }

    public void DoChange(IReadOnlyList<ItemFunction>? functions)
    {
        if (!IsAttached("Actions can't be done") || functions is null) return;
        foreach (var function in functions) function.Function(this);
    }

    public void UndoChange(IReadOnlyList<ItemFunction>? functions)
    {
        if (!IsAttached("Actions can't be undone") || functions is null) return;
        foreach (var function in functions) function.UndoFunction(this);
    }

    public void ChangeMoveSpeed(float multiplier)
    {
        if (!IsAttached("Actions can't change move speed")) return;
        // Speed and acceleration scale together, and the change builds on the current values, so
        // undoing needs the reciprocal factor.
        player!.movement.MaxSpeed *= multiplier;
        player.movement.Acceleration *= multiplier;
    }

    public void ChangeAnimation(string exactClipName, Clip newClip)
    {
        if (HasAnimator(nameof(ChangeAnimation))) Replace(exactClipName, newClip);
    }

    /// <summary>Replaces each original clip by the new one at the same index.</summary>
    public void ChangeMultipleAnimations(Clip[] originalClips, Clip[] newClips)
    {
        if (!IsAttached("Actions can't change animations") || !_playerAnimator.Alive()) return;
        // Runs over the new clips; an original without a partner stays unchanged.
        for (var i = 0; i < newClips.Length; i++) Replace(originalClips[i].Name, newClips[i]);
    }

    /// <summary>Also restores all other clips that were replaced.</summary>
    public void ChangeAnimationToDefault(string clipName)
    {
        if (!HasAnimator(nameof(ChangeAnimationToDefault))) return;
        _playerAnimator!.ReplaceClip(clipName, null);
        // Null removes a replacement. The list is emptied afterwards, so a second call resets only
        // the clip it names.
        foreach (var replaced in _replacedClips) _playerAnimator.ReplaceClip(replaced, null);
        _replacedClips.Clear();
    }

    public void EquipTorch(bool enable)
    {
        // Searched below this handler's own object, not through player; without a torch nothing
        // happens.
        if (Object.GetBelow<Torch>() is not { } torch) return;
        if (enable) torch.EnableTorch();
        else torch.DisableTorch();
    }

    /// <summary>
    /// Runs the setter for a player assigned beforehand, because otherwise his animator would not
    /// be known.
    /// </summary>
    protected override void OnCreated() => SetCurrentPlayableHeroToCustomize(player);

    void Replace(string name, Clip by)
    {
        _playerAnimator!.ReplaceClip(name, by);
        _replacedClips.Add(name);
    }

    bool IsAttached(string consequence)
    {
        if (player.Alive()) return true;
        Log.Warning($"Hero is not attached to player change handler. {consequence}");
        return false;
    }

    bool HasAnimator(string operation)
    {
        if (_playerAnimator.Alive()) return true;
        Log.Warning($"Can't find playerAnimator, {operation} failed");
        return false;
    }
}
