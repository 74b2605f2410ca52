namespace Fenholt.Units;

/// <summary>
/// Controls a woodcutter's animator, clothes and tools. A method whose name ends in Anim starts a clip, and in the middle of it the clip calls the
/// method without Anim to change the look.
/// </summary>
public sealed class WoodCutterAnimationController : MeleeAnimationController
{
    const int _CLOTHES_LAYER_ID = 1;
    const int _WEAPONS_LAYER_ID = 2;

    /// <summary>Has the looks "Clothes" (Pants, Robe, Chained), "Headgear" (Bare, Helmet) and "Tool" (Axe, Hammer, None).</summary>
    public required Rig rig;
    public AudioManager? _changeClothesAudioManager;
    public AudioPool? _changeClotherPool;

    /// <summary>Changes the length of the sound for new clothes and tools. At 1 it lasts as long as the rest of the clip.</summary>
    public float _pitchFactor = 1;

    public bool axeEquiped { get; private set; }
    public bool hammerEquiped { get; private set; } = true;
    public bool pantsEquiped { get; private set; } = true;
    public bool robeEquiped { get; private set; }
    public bool helmetEquiped { get; private set; }

    public void Build(bool value) => anim.SetBool("Build", value);

    public void Gather(bool value) => anim.SetBool("Gather", value);

    public void Hammer(bool value)
    {
        if (value) EquipForWork();
        Build(value);
    }

    public void EquipPants() => Change("Clothes", "Pants", _CLOTHES_LAYER_ID);
    public void EquipRobe() => Change("Clothes", "Robe", _CLOTHES_LAYER_ID);
    public void EquipHelmet() => Change("Headgear", "Helmet", _CLOTHES_LAYER_ID);
    public void RemoveHelmet() => Change("Headgear", "Bare", _CLOTHES_LAYER_ID);
    public void EquipHammer() => Change("Tool", "Hammer", _WEAPONS_LAYER_ID);
    public void EquipAxe() => Change("Tool", "Axe", _WEAPONS_LAYER_ID);

    /// <summary>When the chains come off, he gets his hammer back.</summary>
    public void EnableChains(bool value)
    {
        rig.SetLook("Clothes", value ? "Chained" : "Pants");
        rig.SetLook("Tool", value ? "None" : "Hammer");
    }

    public void EnableSlaveAnimations()
    {
        EnableChains(true);
        anim.SetBool("Slave", true);
    }

    public void DisableSlaveAnimations()
    {
        anim.SetBool("Slave", false);
        EnableChains(false);
    }

    public void WaitForRescueAnimation(bool value) => anim.SetBool("WaitForRescue", value);

    /// <summary>Plays an idle animation now and then, until the component that started this is destroyed.</summary>
    public void PlayRandomIdleAnimation(Component owner, int minTime, int maxTime) => owner.StartRoutine(PassTime(minTime, maxTime));

    public void RemoveWeapons()
    {
        rig.SetLook("Tool", "None");
        _changeClothesAudioManager?.PlayAudio(_changeClotherPool);
    }

    public void EquipPantsAnim()
    {
        if (pantsEquiped) return;
        (pantsEquiped, robeEquiped) = (true, false);
        anim.SetTrigger("WearPants");
    }

    public void EquipRobeAnim()
    {
        if (robeEquiped) return;
        (robeEquiped, pantsEquiped) = (true, false);
        anim.SetTrigger("WearRobe");
    }

    public void EquipHelmetAnim()
    {
        if (helmetEquiped) return;
        helmetEquiped = true;
        anim.SetTrigger("EquipHelmet");
    }

    public void RemoveHelmetAnim()
    {
        if (!helmetEquiped) return;
        helmetEquiped = false;
        anim.SetTrigger("RemoveHelmet");
    }

    public void EquipAxeAnim()
    {
        if (axeEquiped) return;
        (axeEquiped, hammerEquiped) = (true, false);
        anim.SetTrigger("EquipAxe");
    }

    public void EquipHammerAnim()
    {
        if (hammerEquiped) return;
        (hammerEquiped, axeEquiped) = (true, false);
        anim.SetTrigger("EquipHammer");
    }

    public void EquipForFight()
    {
        EquipAxeAnim();
        EquipHelmetAnim();
        EquipPantsAnim();
    }

    public void EquipForWork()
    {
        EquipHelmetAnim();
        EquipRobeAnim();
        EquipHammerAnim();
    }

    IEnumerator<Wait> PassTime(int minTime, int maxTime)
    {
        while (true)
        {
            yield return Wait.Seconds(World.Random.Range(minTime, maxTime));
            PlayRandomIdleAnimation();
        }
    }

    void Change(string category, string label, int layer)
    {
        rig.SetLook(category, label);
        _changeClothesAudioManager?.PlayAudioFixedTime(
            _changeClotherPool?.RandomClip, AnimatorUtilities.GetCurrentAnimationRemainingTime(anim, layer) * _pitchFactor);
    }
}
