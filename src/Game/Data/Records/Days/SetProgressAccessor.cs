/*
 * Works directly on the collections of the set's progress record and creates them if they are
 * missing. Perks are keyed by perk and target, so each combination can exist only once. Temporary
 * talents are a plain list, in which the same entry can occur several times.
 */
namespace Fenholt.Data;

/// <summary>The current attempt at a set, with its perks and temporary talents.</summary>
public sealed class SetProgressAccessor(SetProgress data, string userID, FirestoreDataPosition dataPos)
    : DataAccessor<SetProgress>(data, userID, dataPos)
{
    /// <summary>
    /// The same object as in the record. If the record got another dictionary later, perks would
    /// still be added to this one.
    /// </summary>
    readonly OrderedDictionary<string, AppliedPerkData> _perks = data.appliedPerks ??= [];
    readonly List<string> _tempTalents = data.applied_temp_talents_data ??= [];

    public SetTryProgressData? curren_set_try { get => _data.curren_set_try; set => Set(ref _data.curren_set_try, value); }

    public IEnumerable<AppliedPerkData> appliedPerks => _perks.Values;

    /// <returns>False if the target already has this perk.</returns>
    public bool applyPerk(PerkDataAccessor perk, string perkTargetType, string targetId) =>
        _perks.TryAdd(PerkKey(perk, perkTargetType, targetId), new AppliedPerkData
        {
            perk_id = perk.id,
            perk_target_type = perkTargetType,
            perk_target_id = targetId,
        });

    public void removePerk(PerkDataAccessor perk, string perkTargetType, string targetId) =>
        _perks.Remove(PerkKey(perk, perkTargetType, targetId));

    public void ClearPerks() => _perks.Clear();

    /// <summary>
    /// Parameter "speed" with quality "rare" is stored as "speed_rare". Removal has to build
    /// exactly the same text.
    /// </summary>
    public void applyTempTalent(string quality, string parameterID) => _tempTalents.Add($"{parameterID}_{quality}");
    /// <summary>
    /// Takes out only the first equal entry, so a talent that was applied twice remains once.
    /// </summary>
    public void removeTempTalent(string quality, string parameterID) => _tempTalents.Remove($"{parameterID}_{quality}");
    public void ClearTempTalent() => _tempTalents.Clear();

    /// <summary>
    /// Perk "p1" on target "h2" of type "Hero" gives "p1_Hero_h2".
    /// </summary>
    static string PerkKey(PerkDataAccessor perk, string targetType, string targetId) => $"{perk.id}_{targetType}_{targetId}";
}
