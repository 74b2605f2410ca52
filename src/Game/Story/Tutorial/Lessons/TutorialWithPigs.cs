namespace Fenholt.Story;

/// <summary>A lesson for which the hero needs a pig.</summary>
public abstract class TutorialWithPigs : TutorialState
{
    protected const float BetweenLooks = 0.25f;

    const float Near = 5, AtWork = 2;

    public RecruitmentSystem recruitmentSystem = null!;
    public SceneObject pigsRoot = null!;

    /// <summary>Nobody learns with the undead at his throat.</summary>
    protected bool IsInFight => recruitmentSystem.Object.GetAbove<Player>() is { EnemiesNear: true };

    protected bool HasCompany => recruitmentSystem.BackRecruits.Count > 0;

    /// <summary>Somebody is at it or on his way, and nothing more is asked for.</summary>
    protected virtual bool IsUnderWay => false;

    protected bool IsNear(Transform place, float within = Near) => MathF.Abs(recruitmentSystem.Position.X - place.Position.X) < within;

    protected bool IsTooDear(Building site) => site.state == Building.State.NotConstructed && !site.upgradesModule.CanBePaidFrom(manager.Purse);

    /// <summary>Whoever has spent his coins elsewhere is not kept before a sign: the elder has other work for him.</summary>
    protected IEnumerator<Wait> EndWithoutCoins(Building site)
    {
        while (!IsTooDear(site)) yield return Wait.Seconds(BetweenLooks);
        manager.SetNewState(null);
    }

    /// <summary>Who builds or mends is left alone as long as there is anybody else.</summary>
    protected WoodCutterObject? GetNearestWoodCutter() =>
        pigsRoot.GetAllBelow<WoodCutterObject>().MinBy(pig => (pig.IsBuilder, Vector3.Distance(pig.Position, recruitmentSystem.Position)));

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
            var target = IsUnderWay ? null : hasCompany ? work : GetNearestWoodCutter()?.Transform;
            // Beside it, he would be sent to the next building.
            var isThere = target is not null && IsNear(target, hasCompany ? AtWork : Near);
            ActiveStage(!isThere ? -1 : hasCompany ? send : call);
            if (target is not null && !isThere) ActivateFollower(target, isButtonPosition: hasCompany);
            else follower?.Object.SetActive(false);
            yield return Wait.Seconds(BetweenLooks);
        }
    }
}
