namespace Fenholt.Startup;

/// <summary>Moves the hero across the map of the loading screen.</summary>
public sealed class LoadScreenMCMovement : Component
{
    public required SceneObject _mcObject;

    /// <summary>One path for each level.</summary>
    public required LoadScreenMCSteps[] _levelsteps;

    /// <summary>Seconds for the path of one level.</summary>
    public float _timeSpentOnMovement = 3;

    int _currentStep;

    public IEnumerator<Wait> BeginMapMovement(int startLevel, int finishLevel)
    {
        _currentStep = startLevel;
        _mcObject.Transform.KillTweens();
        _mcObject.Transform.Position = _levelsteps[startLevel].GetPosition(0);
        return Move(finishLevel);
    }

    /// <summary>The first stretch of each path takes twice as long as the others.</summary>
    public IEnumerator<Wait> Move(int moveToLevel)
    {
        for (; _currentStep < moveToLevel; _currentStep++)
        {
            var way = _levelsteps[_currentStep];
            var stretch = _timeSpentOnMovement / way.StepsCount;
            for (var point = 1; point < way.StepsCount; point++)
                yield return Wait.For(_mcObject.Transform.MoveTo(way.GetPosition(point), point == 1 ? 2 * stretch : stretch).Eased(Ease.Linear));
        }
    }
}
