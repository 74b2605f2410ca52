namespace Fenholt.Places;

/// <summary>What can be had once a day, by its name and place: whoever leaves the day and comes back finds it gone.</summary>
static class TakenToday
{
    public static bool IsTakenToday(this UserDataAccessService? data, SceneObject thing) => data.TimesTakenToday(thing) > 0;
    public static int TimesTakenToday(this UserDataAccessService? data, SceneObject thing) => data?.progress?.CurrentTry?.TimesTaken(NameOf(thing)) ?? 0;
    public static void TakeToday(this UserDataAccessService? data, SceneObject thing) => data?.progress?.CurrentTry?.Take(NameOf(thing));
    static string NameOf(SceneObject thing) => $"{thing.Name} {MathF.Round(thing.Transform.Position.X)}";
}
