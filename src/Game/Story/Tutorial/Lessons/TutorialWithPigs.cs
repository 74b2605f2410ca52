namespace Fenholt.Story;

/// <summary>A lesson for which the hero needs a pig.</summary>
public abstract class TutorialWithPigs : TutorialState
{
    const float Near = 5, SecondsBetweenLooks = 0.25f;

    public RecruitmentSystem recruitmentSystem = null!;
    public SceneObject pigsRoot = null!;

    /// <summary>Nobody learns with the undead at his throat.</summary>
    protected bool IsInFight => recruitmentSystem.Object.GetAbove<Player>() is { EnemiesNear: true };

    protected bool HasCompany => recruitmentSystem.BackRecruits.Count > 0;

    protected WoodCutterObject? GetNearestWoodCutter() =>
        pigsRoot.GetAllBelow<WoodCutterObject>().MinBy(pig => Vector3.Distance(pig.Position, recruitmentSystem.Position));

    /// <summary>
    /// Shows the way to the next woodcutter and how to call him, and with somebody in the squad the way to his work
    /// and how to send him there.
    /// </summary>
    /// <param name="call">The stage with the key that calls.</param>
    /// <param name="send">The stage with the key that sends to work.</param>
    protected IEnumerator<Wait> LeadToWork(Transform work, int call, int send)
    {
        while (true)
        {
            var hasCompany = HasCompany;
            var (target, hint) = hasCompany ? (work, send) : (GetNearestWoodCutter()?.Transform, call);
            var isNear = target is not null && MathF.Abs(recruitmentSystem.Position.X - target.Position.X) < Near;
            ActiveStage(isNear ? hint : -1);
            if (target is not null && !isNear) ActivateFollower(target, isButtonPosition: hasCompany);
            else follower?.Object.SetActive(false);
            yield return Wait.Seconds(SecondsBetweenLooks);
        }
    }
}
