/*
 * Chooses for each axis between the donor's position plus an offset and the instance's present
 * one. Rotation is taken over whole or not at all, and without the offset.
 */
namespace Fenholt.Story;

/// <summary>The parts of a pose that one object takes over from another.</summary>
public readonly record struct DonorTransformApplySettings(bool ApplyXPos, bool ApplyYPos, bool ApplyZPos, bool ApplyRotation)
{
    public DonorTransformApplySettings(bool applyAll) : this(applyAll, applyAll, applyAll, applyAll) { }

    public Vector3 GetMixedPosition(Transform donor, Transform instance, Vector3 offset)
    {
        var (wanted, present) = (donor.Position + offset, instance.Position);
        // With only ApplyXPos set, donor (4, 5, 6), offset (1, 0, 0) and instance (0, 2, 0) give
        // (5, 2, 0).
        return new(ApplyXPos ? wanted.X : present.X, ApplyYPos ? wanted.Y : present.Y, ApplyZPos ? wanted.Z : present.Z);
    }

    public void ApplyDonorTransformSettings(Transform donor, Transform instance, Vector3 offset)
    {
        instance.Position = GetMixedPosition(donor, instance, offset);
        if (ApplyRotation) instance.Rotation = donor.Rotation;
    }
}
