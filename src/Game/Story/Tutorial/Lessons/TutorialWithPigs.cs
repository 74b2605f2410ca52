namespace Fenholt.Story;

/// <summary>A lesson for which the hero needs a pig.</summary>
public abstract class TutorialWithPigs : TutorialState
{
    protected const float BetweenLooks = 0.25f;

    const float Near = 5, AtWork = 2;

    public RecruitmentSystem recruitmentSystem = null!;
    public SceneObject pigsRoot = null!;

    /// <summary>Lessons have to wait during a fight.</summary>
    protected bool IsInFight => recruitmentSystem.Object.GetAbove<Player>() is { EnemiesNear: true };

    /// <summary>Whether a woodcutter follows the hero. Archers, for example, neither build nor repair.</summary>
    protected bool HasCompany => recruitmentSystem.BackRecruits.Any(static pig => pig is WoodCutterObject);

    /// <summary>Whether a pig is already working or on its way, so that the player has nothing to do.</summary>
    protected virtual bool IsUnderWay => false;

    protected bool IsNear(Transform place, float within = Near) => MathF.Abs(recruitmentSystem.Position.X - place.Position.X) < within;

    /// <summary>Ends the lesson if the player cannot pay for the building, because he could not complete it.</summary>
    protected IEnumerator<Wait> EndWithoutCoins(Building site)
    {
        while (site.state != Building.State.NotConstructed || site.upgradesModule.CanBePaidFrom(manager.Purse)) yield return Wait.Seconds(BetweenLooks);
        manager.SetNewState(null);
    }

    /// <summary>Prefers pigs that are not building or repairing anything.</summary>
    protected WoodCutterObject? GetNearestWoodCutter() =>
        pigsRoot.GetAllBelow<WoodCutterObject>().MinBy(pig => (pig.IsBuilder, Vector3.Distance(pig.Position, recruitmentSystem.Position)));

    /// <summary>
    /// Shows the way to the nearest woodcutter and how to call him. While there is one in the squad, it shows the way to the work and how to send
    /// him there.
    /// </summary>
    /// <param name="call">The stage with the key that calls pigs.</param>
    /// <param name="send">The stage with the key that sends them to work.</param>
    protected IEnumerator<Wait> LeadToWork(Transform work, int call, int send)
    {
        while (true)
        {
            var hasCompany = HasCompany;
            var target = IsUnderWay ? null : hasCompany ? work : GetNearestWoodCutter()?.Transform;
            // From beside the place, the pig would be sent to the next building.
            var isThere = target is not null && IsNear(target, hasCompany ? AtWork : Near);
            ActiveStage(!isThere ? -1 : hasCompany ? send : call);
            if (target is not null && !isThere) ActivateFollower(target, isButtonPosition: hasCompany);
            else follower?.Object.SetActive(false);
            yield return Wait.Seconds(BetweenLooks);
        }
    }
}
