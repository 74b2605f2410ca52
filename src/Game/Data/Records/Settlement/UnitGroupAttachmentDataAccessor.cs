namespace Fenholt.Data;

/// <summary>The group that a unit belongs to. Setting a value adds a unit without a group to one.</summary>
public sealed class UnitGroupAttachmentDataAccessor(UnitStateData statData, string userID, FirestoreDataPosition dataPos)
    : DataAccessor(userID, dataPos)
{
    public override bool dataWasUpdated => statData.group_attachment is { isUpdated: true };
    public override UpdatableData data => Attachment;
    public override Type dataType => typeof(UnitGroupAttachmentData);

    public int position
    {
        get => statData.group_attachment?.position ?? 0;
        set => Set(ref Attachment.position, value);
    }

    public string? attachment_type
    {
        get => Text(statData.group_attachment?.attachment_type);
        set => Set(ref Attachment.attachment_type, value);
    }

    public string? attach_target_id
    {
        get => Text(statData.group_attachment?.attach_target_id);
        set => Set(ref Attachment.attach_target_id, value);
    }

    UnitGroupAttachmentData Attachment => statData.group_attachment ??= new();

    public void Remove() => statData.group_attachment = null;

    // The cloud returns an empty attachment for a unit without a group.
    static string? Text(string? text) => string.IsNullOrEmpty(text) ? null : text;

    void Set<T>(ref T field, T value)
    {
        if (tryChangeUpdatedState(field, value, Attachment)) field = value;
    }
}
