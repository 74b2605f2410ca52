/*
 * Puts a unit back into its saved group when its idle state is initialised. Init reads the
 * attachment and adds the recruit by its saved position, either to the hero's group or, through
 * JoinLine, to a defence line. Construct must have run before, since both ways use the injected
 * references.
 */
using Fenholt.Characters.Units;
using Fenholt.Data;
using Fenholt.Units;

namespace Fenholt.Level;

/// <summary>The rest of a unit. It also takes a saved unit back to the group in which it stood.</summary>
public abstract class StateIdle : State
{
    public UnitObject recruit = null!;

    protected GameManager gameManager { get; private set; } = null!;
    protected Player player { get; private set; } = null!;

    [Inject]
    public void Construct(GameManager gameManager, Player player) => (this.gameManager, this.player) = (gameManager, player);

    public override void Init(IReadOnlyList<object?>? arguments)
    {
        // The attachment must be the second argument. With null, a shorter list or another type
        // there, the unit joins no group.
        if (arguments is not [_, UnitGroupAttachmentDataAccessor attachment, ..]) return;
        if (attachment.attachment_type == DataStrings.Units.Group.AttachmentTypes.defenceLine) JoinLine(attachment);
        else if (attachment.attachment_type == DataStrings.Units.Group.AttachmentTypes.heroGroup) player.recruitSystem.AddByNum(recruit, attachment.position);
    }

    void JoinLine(UnitGroupAttachmentDataAccessor attachment)
    {
        if (gameManager.fineDefenceLineByID(attachment.attach_target_id ?? "") is { } line) line.unitsDefenceGroup?.AddByNum(recruit, attachment.position);
        else Log.Error($"Defence line {attachment.attach_target_id} is not exist or deactivated. Init attach to defence line failed");
    }
}
