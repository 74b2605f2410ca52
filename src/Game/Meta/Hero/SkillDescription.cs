/*
 * Plays a scroll animation around the text of one talent. SetInfo starts it, and the text, icon
 * and sound change in Tell, which runs at once the first time and later only when the frame has
 * rolled shut. Open then unrolls the frame and ends the animation by clearing _inAnim. OnCreated
 * must run first, because it measures the open size that the tweens return to.
 */
namespace Fenholt.Meta;

/// <summary>Shows the description of the selected talent on a scroll that opens.</summary>
public sealed class SkillDescription : Component
{
    const float ClosedHeight = 93, FrameSeconds = 0.3f;

    public List<MetaAvailableSkill> availableSkills = [];
    public required Image skillIcon, skillBg;
    public required Label descriptionText;
    public required UIRect mainFrame, mainChild;

    /// <summary>Asks the player to select a talent.</summary>
    public required UIRect SelectSkillText;
    public string openState = "", closeState = "";
    public required Label skillName, infoFrameText;
    public SoundProvider? sounds;

    SoundsPlayer? _soundsPlayer;
    Vector2 _defaultSize;
    Image _frameImage = null!;
    bool _inAnim, _firstTime = true;

    [Inject]
    public void Construct(SoundsPlayer soundsPlayer) => _soundsPlayer = soundsPlayer;

    public void SetInfo(AbilityData skill)
    {
        // A call during the animation is dropped, not queued, so the talent already on its way
        // stays.
        if (!_inAnim) DOAnim(mainFrame, mainChild, skill);
    }

    public void SetInfoFrameText(AbilityData skill, int count)
    {
        // Zero parts are left out: a count of 10 and a set bonus of 5 give the bonus text with +
        // 10% and a second line with + 5%, while two zeros leave the bonus text alone.
        var forSet = CellOf(skill).CountForSet;
        infoFrameText.Phrase = skill.bonusDescription + (count > 0 ? Plus(count) : "")
            + (forSet > 0 ? "\n" + Phrase.Of("talents.for-set") + Plus(forSet) : "");

        static string Plus(int percent) => $" + <color=green>{percent}%</color>";
    }

    protected override void OnCreated()
    {
        _frameImage = mainFrame.Object.Require<Image>();
        _frameImage.Picture = closeState;
        // Kept before the next line shrinks the frame, since Open restores this size.
        _defaultSize = mainFrame.Size;
        mainFrame.Size = mainFrame.Size with { Y = ClosedHeight };
        mainChild.Transform.LocalScale = new Vector3(0, 0, 1);
        skillIcon.Enabled = false;
    }

    protected override void OnFirstRun()
    {
        RectMove.DOMoveUpDown(SelectSkillText, duration: 3, distance: 30, loop: true, Ease.Linear);
        // Clicks the first talent's button only if that talent is occupied; an empty list matches
        // nothing.
        if (availableSkills is [{ isOccupied: true } first, ..]) first.button.onClick.Invoke();
    }

    void DOAnim(UIRect frame, UIRect child, AbilityData skill)
    {
        _inAnim = true;
        if (_firstTime)
        {
            _firstTime = false;
            Tell(skill);
            Open(frame, after: 0);
            child.Transform.ScaleTo(1, 0.15f).After(0.1f);
            SelectSkillText.Object.SetActive(false);
            return;
        }
        frame.SizeTo(_defaultSize with { Y = ClosedHeight }, FrameSeconds).Eased(Ease.InBack).OnComplete(() =>
        {
            _frameImage.Picture = closeState;
            Tell(skill);
        });
        // Closing takes 0.3 s, so a start at 0.35 s falls after the change of text; the frame is
        // open, and SetInfo accepted again, at about 0.65 s.
        Open(frame, after: 0.35f);
        child.Transform.ScaleTo(new Vector3(0, 0, 1), 0.1f).After(0.15f);
        child.Transform.ScaleTo(1, 0.1f).After(0.5f);
    }

    void Open(UIRect frame, float after) => frame.SizeTo(_defaultSize, FrameSeconds).Eased(Ease.OutBack).After(after)
        .OnStart(() => _frameImage.Picture = openState).OnComplete(() => _inAnim = false);

    void Tell(AbilityData skill)
    {
        _soundsPlayer?.PlayOneTime(sounds);
        SetInfoCallback(skill);
    }

    void SetInfoCallback(AbilityData skill)
    {
        var cell = CellOf(skill);
        (skillIcon.Enabled, skillIcon.Picture, skillBg.Picture) = (true, skill.skillSprite, cell.SkillBackground);
        (skillName.Phrase, descriptionText.Phrase) = (skill.name, skill.skillDescription);
        SetInfoFrameText(skill, cell.Count);
    }

    /// <summary>
    /// Throws if the list has no cell with this skillID.
    /// </summary>
    MetaAvailableSkill CellOf(AbilityData skill) => availableSkills.First(cell => cell.skillID == skill.skillID);
}
