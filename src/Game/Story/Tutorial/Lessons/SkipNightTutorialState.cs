namespace Fenholt.Story;

/// <summary>Shows the button that skips to the night. It pulses, with an arrow beside it, until it is pressed.</summary>
public sealed class SkipNightTutorialState : TutorialState
{
    const float Growth = 1.2f, Faded = 0.8f;

    public required Button skipNightButton;

    /// <summary>A child of the button, so that it is hidden together with it.</summary>
    public required SceneObject arrow;

    [Inject(Optional = true)] QuestSystem? _quests = null;
    [Inject(Optional = true)] StoryTeller? _story = null;
    Sequence? _sequence;
    Vector3 _skipNightScale;

    public override void OnEnterState()
    {
        if (!skipNightButton.IsActiveAndEnabled || !skipNightButton.Interactable)
        {
            manager.SetNewState(null);
            return;
        }
        base.OnEnterState();
        if (Step == 0) ActiveStage(0);
        arrow.SetActive(true);
        skipNightButton.onClick.AddListener(ResetParams);
        _skipNightScale = skipNightButton.Transform.LocalScale;
        _sequence = World.Tweens.Sequence()
            .Append(skipNightButton.Transform.ScaleTo(_skipNightScale * Growth, 1))
            .Insert(0, skipNightButton.Require<Image>().FadeTo(Faded, 1));
        _sequence.Forever(LoopKind.Yoyo).Unscaled();
    }

    /// <summary>Hides the arrow while the player has a quest or a conversation, so that he follows only one arrow.</summary>
    protected override void OnFrame()
    {
        if (IsCurrent) arrow.SetActive(Step == 0 || _quests is not { ActiveQuests.Count: > 0 } && _story is not { HasFloor: true });
    }

    public override void OnNextButtonClicked()
    {
        Step = 1;
        ActiveStage(-1);
        CloseFrame();
    }

    public override void OnExitState()
    {
        base.OnExitState();
        arrow.SetActive(false);
        skipNightButton.onClick.RemoveListener(ResetParams);
        _sequence?.Kill();
        if (_sequence is null) return;
        skipNightButton.Transform.LocalScale = _skipNightScale;
        var image = skipNightButton.Require<Image>();
        image.Color = image.Color.WithAlpha(1);
    }

    public void ResetParams() => manager.SetNewState(null);
}
