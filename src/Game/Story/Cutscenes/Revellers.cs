namespace Fenholt.Story;

/// <summary>Everybody who lives in the village comes out of a house and dances before the town hall.</summary>
public sealed class Revellers : Component
{
    const float Speed = 7, Between = 1.7f, Depth = 0.5f, BetweenDoors = 0.22f;
    const float HopHeight = 0.8f, HopSeconds = 0.27f;

    /// <summary>Makes the figure of a pig, by its trade. It walks while "Walk" is set.</summary>
    public required Func<string, SceneObject> figure;

    protected override void OnFirstRun()
    {
        var pigs = Object.Scene!.FindAll<UnitObject>().Where(static unit => unit is { Health: > 0, unitTypeID.Length: > 0 }).ToArray();
        var houses = Object.Scene.FindAll<Building>().Where(static house => house is { state: Building.State.Idle } and not BuildingBarricade);
        var doors = houses.Select(static house => house.Position.X).ToArray();
        for (var i = 0; i < pigs.Length; i++)
        {
            // His double dances for him.
            pigs[i].Object.SetActive(false);
            var goal = (i - (pigs.Length - 1) / 2f) * Between;
            StartRoutine(Come(pigs[i].unitTypeID, doors.Length == 0 ? goal : doors[i % doors.Length], goal, i));
        }
    }

    IEnumerator<Wait> Come(string trade, float from, float to, int number)
    {
        yield return Wait.Seconds(number * BetweenDoors);
        var pig = figure(trade);
        pig.Transform.LocalPosition = new(from - Position.X, 0, -number % 3 * Depth);
        Object.Children.Add(pig);
        var animator = pig.GetBelow<Animator>()!;
        animator.SetBool("Walk", true);
        var side = MathF.Sign(to - from);
        pig.Transform.LocalScale = new(side == 0 ? 1 : side, 1, 1);
        while ((to - pig.Transform.Position.X) * side > 0)
        {
            pig.Transform.Position += new Vector3(side * Speed * World.Time.Delta, 0, 0);
            yield return Wait.NextFrame;
        }
        animator.SetBool("Walk", false);
        animator.Transform.MoveLocallyTo(new(0, HopHeight, 0), HopSeconds + number % 3 * 0.03f).Eased(Ease.OutQuad).Forever(LoopKind.Yoyo);
    }
}
