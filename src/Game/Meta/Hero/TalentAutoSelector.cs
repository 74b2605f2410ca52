/*
 * Listens to the roulette from its first run until it is destroyed, and passes each selected
 * talent to the description before it tweens the scroll view. The row number is read from the name
 * of the cell's parent object, so renaming those objects changes where the list scrolls.
 */
using System.Globalization;
using System.Text.RegularExpressions;

namespace Fenholt.Meta;

/// <summary>Shows the player the talent that was won: opens its description and scrolls the list to its row.</summary>
public sealed partial class TalentAutoSelector : Component
{
    const float ScrollSeconds = 0.1f;

    public required RouleteManager rouleteManager;
    public required SkillDescription skillDescription;
    public required MetaHeroTalentsManager metaManager;
    public required ScrollView scrollRect;

    public void SelectAndOpenDescription(SpawnedTalent talent)
    {
        skillDescription.SetInfo(talent.Talent);
        var row = metaManager.AvailableSkills.First(cell => cell.skillID == talent.Talent.skillID).Transform.Parent!.Object.Name;
        // Takes the first run of digits, so "Row 2" gives 2 and the position 0.5; a name without
        // digits makes the parse throw.
        var index = int.Parse(Number().Match(row).Value, CultureInfo.InvariantCulture);
        Log.Info($"Name - {row} || Index - {index}");
        World.Tweens.Run(scrollRect, scrollRect.NormalizedPosition, index switch { 1 => 1, 2 => 0.5f, _ => 0 }, ScrollSeconds,
            place => scrollRect.NormalizedPosition = place);
    }

    protected override void OnFirstRun() => rouleteManager.OnSkillSelected += SelectAndOpenDescription;
    protected override void OnDestroyed() => rouleteManager.OnSkillSelected -= SelectAndOpenDescription;

    [GeneratedRegex(@"\d+")]
    private static partial Regex Number();
}
