/*
 * Plays the waking of the crypt when the zone is entered, and fades the pentagram light in and
 * out. EnterZone starts WakeThem, which opens the coffins, releases the zombies and, after a short
 * delay, gets the vampires up. It switches the zone off at the end, which is what
 * DungeonSleepState waits for.
 */
namespace Fenholt.Places;

/// <summary>The sign on the floor in front of the coffins. It wakes all vampires when the hero steps on it.</summary>
public sealed class VampireWakeUpTriggerZone : TriggerZone
{
    const float FadesAtFirst = 1, UntilDark = 0.15f;

    public required LightController pentagramController;
    public float pentagramFadeTime;
    public required ZombieSpawner _zombieSpawner;
    public required VampireSpawner _vampireSpawner;
    public required DungeonEnvironmentController _envController;
    public required AudioManager _defaultAudioManager;
    public required AudioPool _vampireScreamPool;

    public Color originalPentaColor { get; private set; }
    public Color invisiblePentaColor { get; private set; }

    protected override void OnFirstRun()
    {
        // The colour is read before the first fade changes the light. The invisible variant
        // differs only in alpha, so later fades keep the hue.
        originalPentaColor = pentagramController.Light.Color;
        invisiblePentaColor = originalPentaColor.WithAlpha(0);
        pentagramController.ChangeLightColor(FadesAtFirst, invisiblePentaColor);
    }

    public override void EnterZone()
    {
        base.EnterZone();
        StartScenario(WakeThem());
        pentagramController.ChangeLightColor(pentagramFadeTime, originalPentaColor);
    }

    public override void ExitZone()
    {
        base.ExitZone();
        pentagramController.ChangeLightColor(pentagramFadeTime, invisiblePentaColor);
    }

    IEnumerator<Wait> WakeThem()
    {
        _envController.OpenCoffin(true);
        // A range with nothing in it, or an object without a torch below it, skips this step.
        if (Require<SpotRange>().first?.Object.GetBelow<Torch>(includeInactive: true) is { } torch)
        {
            torch.UndoPermanentTorch();
            torch.EnableTorchPermanent();
        }
        _envController.PlayCoffinVFX();
        _envController.EnableCoffinTop(false);
        _zombieSpawner.ReleaseZombies();
        yield return Wait.Seconds(UntilDark);
        // Uses the strategy set beforehand; DungeonSleepState sets the coffin one when it starts.
        _vampireSpawner.GetUpVampires();
        _envController.ActivateCagedZombie(false);
        _envController.EnableLightVFX(false);
        _defaultAudioManager.PlayAudio(_vampireScreamPool);
        // Comes last, so the vampires are already up when the sleep state moves on.
        SetActive(false);
    }
}
