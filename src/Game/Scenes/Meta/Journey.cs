/*
 * Brings the map in line with the save. Show finds the next day, colours the places and moons and
 * words the start button; from the second day on it also starts WalkFrom, which moves the hero
 * frame by frame. Show can be called again, since it first stops a walk in progress.
 */
using System.Globalization;

namespace Fenholt.Scenes;

/// <summary>Shows the player's progress on the map: the finished days, the next one and those to come. The hero walks to the next one.</summary>
public sealed class Journey : Component
{
    const float Speed = 130;

    static readonly Vector2 s_besideStone = new(-84, -4);
    static readonly Color s_passed = Color.Hex("#ef5a44"), s_ahead = Color.Hex("#8a84a4");

    public required LevelManager levels;
    public required MapPlace[] places;
    public required UIRect hero;
    public required Image[] moons;
    public required Label startLabel;

    protected override void OnFirstRun() => Show();

    public void Show()
    {
        StopAllRoutines();
        // Stays at the last place when the saved number is past the end: with 10 places, a day_num
        // of 10 gives 9.
        var next = Math.Min(levels.currentSetTryDataObj.day_num, places.Length - 1);
        for (var day = 0; day < places.Length; day++)
        {
            places[day].Show(day.CompareTo(next));
            moons[day].Color = day < next ? s_passed : day == next ? Color.White : s_ahead;
        }
        var hour = levels.currentSetTryDataObj.day_clock;
        // Sunset is tested first, because a late hour would also pass the test for above 0.
        startLabel.Phrase = hour >= LevelRulesValues.Sunset.ToSec(ignoreDays: true) ? Phrase.Of("days.go-on-night", ("day", next + 1))
            : hour > 0 ? Phrase.Of("days.go-on", ("day", next + 1))
            : Phrase.Of("days.start", ("day", next + 1));
        if (next > 0) StartRoutine(WalkFrom(next - 1));
        else hero.AnchoredPosition = MapPlaces.Days[next] + s_besideStone;
    }

    IEnumerator<Wait> WalkFrom(int day)
    {
        var (figure, animator) = (hero.Transform.Children[0], hero.Object.GetBelow<Animator>()!);
        var size = figure.LocalScale;
        animator.SetBool("Walk", true);
        for (var share = 0f; share < 1;)
        {
            var before = MapPlaces.OnRoad(day, share);
            // The factor is 1 at both stones and 0 halfway, so the hero leaves the side of one
            // stone, walks on the road and ends beside the next. At a share of 0.25 it is 0.5.
            hero.AnchoredPosition = before + s_besideStone * MathF.Abs(2 * share - 1);
            yield return Wait.NextFrame;
            // Divides by the straight distance: day 0 and day 1 are about 261 units apart, so that
            // walk takes about 2 seconds.
            share += World.Time.Delta * Speed / Vector2.Distance(MapPlaces.Days[day], MapPlaces.Days[day + 1]);
            figure.LocalScale = size with { X = MapPlaces.OnRoad(day, MathF.Min(share, 1)).X < before.X ? -size.X : size.X };
        }
        // The loop ends before it places the hero at the full share, so the exact goal is set
        // here.
        hero.AnchoredPosition = MapPlaces.Days[day + 1] + s_besideStone;
        figure.LocalScale = size;
        animator.SetBool("Walk", false);
    }
}
