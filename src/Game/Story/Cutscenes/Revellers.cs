namespace Fenholt.Story;

/// <summary>Lets all pigs of the village come out of the houses and dance in front of the town hall.</summary>
public sealed class Revellers : Component
{
    const float Speed = 7, BetweenDoors = 0.22f;

    /// <summary>The distance between two dancers, the distance from positions that are kept free, and the distance between two rows.</summary>
    const float Apart = 2.6f, Aside = 1.5f, Nearer = 0.2f;
    const int RowLength = 13, Rows = 3;

    const float HopHeight = 0.8f, HopSeconds = 0.27f;

    /// <summary>Creates the figure of a pig of a given trade. It walks while "Walk" is set.</summary>
    public required Func<string, SceneObject> figure;

    /// <summary>Positions in front of which no pig dances.</summary>
    public float[] keptFree = [];

    protected override void OnFirstRun()
    {
        var pigs = Object.Scene!.FindAll<UnitObject>().Where(static unit => unit is { Health: > 0, unitTypeID.Length: > 0 }).ToArray();
        var houses = Object.Scene.FindAll<Building>().Where(static house => house is { state: Building.State.Idle } and not BuildingBarricade);
        var doors = houses.Select(static house => house.Position.X).ToArray();
        foreach (var (i, (goal, row)) in Places().Take(pigs.Length).Index())
        {
            // Replaced by the dancing figure.
            pigs[i].Object.SetActive(false);
            StartRoutine(Come(pigs[i].unitTypeID, doors.Length == 0 ? goal : doors[i % doors.Length], goal, row, i));
        }
    }

    /// <summary>From the centre outwards. The pigs of one row stand between those of the row behind it.</summary>
    IEnumerable<(float X, int Row)> Places()
    {
        for (var row = 0; ; row = (row + 1) % Rows)
            for (var i = 0; i < RowLength; i++)
            {
                var x = Position.X + ((i + 1) / 2 * (i % 2 == 0 ? 1 : -1) + row % 2 / 2f) * Apart;
                if (Array.TrueForAll(keptFree, place => MathF.Abs(place - x) > Aside)) yield return (x, row);
            }
    }

    IEnumerator<Wait> Come(string trade, float from, float to, int row, int number)
    {
        yield return Wait.Seconds(number * BetweenDoors);
        var pig = figure(trade);
        pig.Transform.LocalPosition = new(from - Position.X, -row * Nearer, -row * Nearer);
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
