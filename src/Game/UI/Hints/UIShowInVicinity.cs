/*
 * Listens to two spots and turns their events into one target alpha for all signs. The hero's
 * entry leads through the checks in Show to a fade in; his exit or an enemy's entry fades
 * everything out. Other code may add signs or clear them at any time, and Fade works on whatever
 * the lists hold then.
 */
namespace Fenholt.UI;

/// <summary>Fades signs in while the hero is near an undamaged structure, and out when he leaves or an enemy comes.</summary>
public sealed class UIShowInVicinity : Component
{
    const float Seconds = 1;

    public List<PictureRenderer> spritesToHide = [];

    /// <summary>Not removed by Clear.</summary>
    public List<PictureRenderer> spritesToHideNoClear = [];
    public List<WorldText> textToHide = [];

    /// <summary>Objects that cannot fade. They are switched on and off.</summary>
    public SceneObject[] switched = [];
    public required LightWeightSpotRange playerSpot;

    /// <summary>If null, the signs stay visible near enemies.</summary>
    public LightWeightSpotRange? enemySpot;

    public bool EnemiesInVicinity => enemySpot is { CollidedWithObstacle: true };

    protected override void OnEnabled()
    {
        playerSpot.OnEnter += Show;
        playerSpot.OnExit += Hide;
        if (enemySpot is not null) enemySpot.OnEnter += Hide;
        // Signs start hidden, whatever alpha they were given.
        Hide();
    }

    protected override void OnDisabled()
    {
        playerSpot.OnEnter -= Show;
        playerSpot.OnExit -= Hide;
        if (enemySpot is not null) enemySpot.OnEnter -= Hide;
    }

    public void Show()
    {
        // Enemies alone are enough to refuse. Without a Base above this object, the health check
        // is skipped.
        if (Object.GetAbove<Base>() is { } structure && structure.Health != structure.MaxHealth || EnemiesInVicinity) return;
        Fade(1);
    }

    public void Hide() => Fade(0);

    /// <summary>
    /// A new sign keeps its own alpha until the next Show or Hide.
    /// </summary>
    public void AddInRuntime(PictureRenderer sprite) => spritesToHide.Add(sprite);
    public void AddInRuntime(WorldText text) => textToHide.Add(text);
    public void AddInRuntime(IEnumerable<PictureRenderer> sprites) => spritesToHide.AddRange(sprites);
    public void AddInRuntime(IEnumerable<WorldText> texts) => textToHide.AddRange(texts);

    public void Clear()
    {
        textToHide.Clear();
        spritesToHide.Clear();
    }

    /// <summary>
    /// Lets a caller repeat the decision for a hero who is already inside, such as after a repair.
    /// </summary>
    public void CheckIfPlayerCollided()
    {
        if (playerSpot.CollidedWithObstacle) Show();
    }

    void Fade(float alpha)
    {
        Fade(spritesToHide, alpha);
        Fade(spritesToHideNoClear, alpha);
        Fade(textToHide, alpha);
        // These switch at once, while the others take a second.
        foreach (var thing in switched) thing.SetActive(alpha > 0);
    }

    void Fade<T>(List<T> signs, float alpha) where T : Component, IColored
    {
        // Signs may be destroyed while still listed, so dead ones are dropped before their colour
        // is read.
        signs.RemoveAll(static sign => !sign.Alive());
        foreach (var sign in signs)
        {
            World.Tweens.Kill(sign);
            if (sign.Color.A != alpha) sign.FadeTo(alpha, Seconds);
        }
    }
}
