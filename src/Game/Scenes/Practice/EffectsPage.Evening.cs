/*
 * Fills the dusk page of the effects gallery, one method for each group of stands. Each method
 * builds an object with the components to be tried and hands it to the gallery with a caption and
 * mostly an action. State between two uses lives in local variables that the action captures, so
 * it starts afresh when the page is built again. ShowAgain gets a builder instead of an object,
 * for effects that use up what they are shown on. Thing, Row, Pig and the picture helpers come
 * from the other half of the class.
 */
using Fenholt.Practice;
using static Fenholt.Scenes.Widgets;

namespace Fenholt.Scenes;

/// <summary>Effects that need dusk, or that only run when called. Each is shown above the names of its methods.</summary>
static partial class EffectsPage
{
    /// <summary>
    /// Screens switches between these two looks.
    /// </summary>
    static readonly PostValues s_cold = new() { Saturation = 0.35f, Tint = Color.Hex("#c8dcff") }, s_warm = new() { Tint = Color.Hex("#ffdcb0") };

    /// <summary>
    /// Used as picture names and, by position, as the four skies of the controller, so the order
    /// must stay.
    /// </summary>
    static readonly string[] s_skies = ["morning", "day", "evening", "night"];

    /// <summary>
    /// Two stands: one light whose size and colour change, and a house whose lights depend on
    /// phase, level and damage.
    /// </summary>
    static void Lamps(Gallery gallery)
    {
        var (lamp, isWide) = (Stage.Lamp(0, 1.4f, 3.2f), false);
        var light = lamp.Add(new LightController());
        gallery.Show("SetInnerRadius, SetInnerRadiusRelative\nSetOuterRadius, ChangeColorOverTime", new SceneObject("Lamp")
        {
            Children = { Thing("backdrop/mountains-1", 0.16f), Thing("props/lamp-post/whole"), lamp },
        }.With(new DayLight { Color = new(0.55f, 0.6f, 0.8f) }), () =>
        {
            // Flipped first, so the first use makes the light wide: outer 1 and inner 0.8. The
            // second gives outer 0.5 and a relative inner radius of 0.1.
            isWide = !isWide;
            light.SetOuterRadius(isWide ? 1 : 0.5f);
            if (isWide) light.SetInnerRadius(0.8f);
            else light.SetInnerRadiusRelative(0.1f);
            // The colour change is a routine and does nothing until it is started.
            light.StartRoutine(light.ChangeColorOverTime(2, isWide ? Look.Gold : Color.White));
        });

        var (level, clock, init) = (new WorldText { Text = "", Style = new() { Size = 0.4f } }, new DayNightCycle(), new GlobalInitSystems());
        SceneObject[] lamps = [Stage.Lamp(-1.3f, 1, 2), Stage.Lamp(1.3f, 1, 2)];
        // One group for each lamp. Entry 0 of its lights holds the lamp and entry 1, named
        // damaged, has no light sources, so the damage level is an index into this list.
        var lights = new TimedLights
        {
            lightDependOnLevelGroups = [.. lamps.Select(static (lamp, place) => new TimedLights.LightsGroup
            {
                name = $"level {place + 1}", lights = [new() { lightSources = [lamp.Require<PointLight>()] }, new() { name = "damaged" }],
            })],
        };
        // This page sets the phase itself.
        clock.StopCycle();
        // Counts the uses, and phase, level and damage are all worked out from it.
        var turn = 0;
        gallery.Show("TimedLights\nSwithToLevel, SetDamageLevel", new SceneObject("House")
        {
            Children =
            {
                Row("props/barrels/whole", 2, size: 0.9f), lamps, new SceneObject("Level") { Position = new(0, 2.2f, 0), Components = { level } },
            },
        }.With(
            new GlobalInitSysInstaller(init), new GameEventBusInstaller(), new DayCycleInstaller(clock),
            init, clock, lights), () =>
        {
            // Even turns are night and odd ones day, so each level is seen in both before the next
            // one comes.
            clock.Enter(turn % 2 == 0 ? DayPhase.Night : DayPhase.Day);
            // Turns 0 to 3 give the levels 1, 1, 2, 2, and then it repeats. The turn is raised
            // here, so the lines below already see the next number.
            lights.SwithToLevel(turn++ / 2 % 2 + 1);
            // Read after the switch, because that decides which group is current.
            var group = lights.currentLightGroup!;
            // Uses the raised turn: the first three uses give 0, the next four give 1, and after
            // eight uses the pattern starts again.
            group.SetDamageLevel(turn / 4 % 2);
            level.Text = $"{group.name}, {group.lights[group.damageLevel].name}";
        });
    }

    static void Skies(Gallery gallery)
    {
        // All four skies lie on top of each other in the order of their names. Only the morning
        // starts opaque, which fits isMorning being true at first.
        SpriteRenderer[] skies = [.. s_skies.Select(static (sky, place) =>
        {
            // The loop works on the renderer, and its object is fetched again when the stand is
            // built.
            var picture = PictureOf(Thing($"backdrop/sky-{sky}", 0.2f));
            (picture.Position, picture.Order, picture.Color) = (new(-1.9f, 2.3f, 0), place, Color.White.WithAlpha(place == 0 ? 1 : 0));
            return picture;
        })];
        var (changer, isMorning) = (new BackGroundController { morning = skies[0], day = skies[1], evening = skies[2], night = skies[3], cycle = new() }, true);
        gallery.Show("TransitToMorning\nSetEvening", new SceneObject("Sky") { Children = { skies.Select(static sky => sky.Object) } }.With(changer), () =>
        {
            // The first use therefore goes to the evening.
            isMorning = !isMorning;
            if (isMorning) changer.TransitToMorning(2, doPlay: true, null);
            else changer.SetEvening();
        });
    }

    /// <summary>
    /// Three stands: a green fog, a mist that fades, and a sign that is shown and hidden.
    /// </summary>
    static void Airs(Gallery gallery)
    {
        var (middle, isWide) = (new SceneObject("Middle"), false);
        var bank = new FogBank { FogXSize = 4, Height = 3, Color = Color.Hex("#8fd06a") };
        var fog = new GreenFogController { sphereCenter = middle.Transform, sphereRadius = 0.5f };
        gallery.Show("SetSphereRadius, SetFogCenter\nSetFogSizeHorizontal", new SceneObject("Fog")
        {
            Children = { Pig(), middle, new SceneObject("Bank").With(bank) },
        }.With(fog), () =>
        {
            // The fog starts with radius 0.5, the narrow value, so the first use is the one that
            // widens it to 1.6.
            isWide = !isWide;
            fog.SetSphereRadius(isWide ? 1.6f : 0.5f);
            fog.SetFogSizeHorizontal(isWide ? 5 : 3);
            // The centre is worked out from the fog's own position, so it stays right wherever the
            // gallery puts the stand.
            fog.SetFogCenter(fog.Position + new Vector3(isWide ? 0.3f : -0.3f, 1, 0));
        });
        var mist = Thing("effects/mist", 0.5f);
        // Gives this mist its own material.
        PictureOf(mist).Material = new();
        var isClear = false;
        // The flag flips inside the call: the first use fades to 0, the second back to 1.
        gallery.Show("FadeGradient", mist, () => PictureOf(mist).FadeGradient((isClear = !isClear) ? 0 : 1, 2));
        // Atlas and sprite name together name the same picture that the stand is built with.
        var (sign, isHidden) = (new SpriteFromAtlas { atlas = "props/signpost", spriteName = "whole" }, false);
        gallery.Show("ShowVisuals\nHideVisuals", Thing("props/signpost/whole").With(sign), () =>
        {
            isHidden = !isHidden;
            if (isHidden) sign.HideVisuals();
            else sign.ShowVisuals();
        });
    }

    static void Skins(Gallery gallery)
    {
        // Stops before the last sack burns.
        gallery.ShowAgain("SkinBurn\nStopSkinBurn", static () =>
        {
            // Made inside the builder, so each new row has its own component.
            var color = new ChangeColor();
            return Row("props/sacks/whole", 3).With(color, new StartAction
            {
                act = () =>
                {
                    // The parts are read when the action runs, not while the row is being built.
                    // Each sack gets a burning material of its own.
                    foreach (var sack in color.parts) sack.Material = new(SpriteShader.Burn);
                    color.SkinBurn(0.9f, 0.5f);
                    color.Delay(1, color.StopSkinBurn);
                },
            });
        });
        gallery.ShowAgain("SwitchTint", static () =>
        {
            var color = new ChangeColor();
            return Pig().With(color, new StartAction { act = () => color.SwitchTint(Look.Gold, 1.6f) });
        });
    }

    static void Speech(Gallery gallery)
    {
        var box = new SceneObject("Box") { Position = new(0, 1.4f, 0), Scale = new(0.8f, 0.8f, 1) };
        var pictures = new SceneObject("Pictures").With(new Rig { Figure = "props/temple-guide", Layer = SortingLayer.UI, Order = 1 });
        // The frame is both a component of the box and the one the dialogue box refers to.
        var frame = new Rig { Figure = "props/temple-guide-box", Layer = SortingLayer.UI };
        box.Children.Add(pictures);
        // The box starts open, so the first use closes it. Both animators share the same idle
        // controller.
        var (speech, isOpen) = (new DialogueBox
        {
            _dialogueBox = frame, _dialogueSpritesHolder = pictures, _dialogueAnimator = new() { Controller = Stage.Idler },
            _dialogueBoxAnimator = new() { Controller = Stage.Idler },
        }, true);
        gallery.Show("EnableDialogueBox\nDisableDialogueBox", box.With(frame, speech), () =>
        {
            isOpen = !isOpen;
            if (isOpen) speech.EnableDialogueBox();
            else speech.DisableDialogueBox();
        });

        var strip = new SpeechStrip(new UIRect { Anchor = Anchors.Bottom, AnchoredPosition = new(0, 40), Size = new(980, 164) });
        // Added once, outside the action, or each use would add another callback. It makes the
        // text box disappear when the conversation ends.
        strip.Controller.AddCallBackOnConversationEnd(strip.Appearer.TextBoxDisapear);
        gallery.Show("EndDialogue (below)", Screen("Speech", ScreenOrder.Level, strip.Box).With(strip.Controller, strip.Appearer), () =>
        {
            // The lines have to be there before the dialogue starts. Two seconds later it is ended
            // from outside, which leads to the callback above.
            strip.Controller.SetConversationLines([new("Nobody ever lets me say all that there is to say about the weather in these hills.")]);
            strip.Appearer.TextBoxApear();
            strip.Controller.StartDialogue();
            strip.Controller.Delay(2, strip.Controller.EndDialogue);
        });
    }

    /// <summary>Starts, pauses, restarts and stops a cutscene.</summary>
    static void Scripted(Gallery gallery)
    {
        var (scene, turn) = (new CutsceneController
        {
            _cutsceneTemplate = new("Walk", static () =>
            {
                // Pig and track are made together, because the track moves this one transform. It
                // goes from -1.5 to 1.5 in 6 seconds, the length of the timeline.
                var pig = Pig();
                var way = new PathTrack(pig.Transform) { { 0, new(-1.5f, 0, 0) }, { 6, new(1.5f, 0, 0) } };
                return new() { Components = { new PlayableDirector { Timeline = new(6) { way } } }, Children = { pig } };
            }),
        }, 0);
        gallery.Show("PauseCutscene\nStopCutscene", new SceneObject("Cutscene").With(scene), () =>
        {
            // The uses go start, pause, start, stop and then repeat. Turns 0 and 2 both fall to
            // the last case, so a paused cutscene is started again by the same call as a new one.
            Action<float> call = (turn++ % 4) switch { 1 => scene.PauseCutscene, 3 => scene.StopCutscene, _ => scene.StartCutscene };
            call(0);
        });
    }

    /// <summary>Effects on the whole screen and at its edge.</summary>
    static void Screens(Gallery gallery)
    {
        // The volume starts with weight 0, and the first use changes to the cold look, the next to
        // the warm one.
        var (look, isCold) = (new PostProcessingController(), false);
        gallery.Show("ChangeProfile (everywhere)", new SceneObject("Look").With(new PostVolume { Profile = s_warm, Weight = 0 }, look), () =>
            look.ChangeProfile((isCold = !isCold) ? s_cold : s_warm, 2));
        var panel = new CripplingSidePanelAppear { noiseExpansion = 1 };
        var leather = Framed("Leather", "interface/slot", new UIRect { Anchor = Anchors.Left, AnchoredPosition = new(-40, -300), Size = new(420, 300) });
        gallery.Show("SwitchCripplingScreen (at the left)", Screen("Side", ScreenOrder.Level, leather).With(panel), panel.SwitchCripplingScreen);
    }

    /// <summary>A pig walks past a stall with changing goods. Their name and price are visible while it is near.</summary>
    static void Signs(Gallery gallery)
    {
        var (reader, walker, goods) = (new LightWeightSpotRange { layers = [CollisionLayers.Unit] }, Pig(-2), new SceneObject("Goods"));
        // The reader only listens to this layer, so without it the pig would pass unnoticed.
        walker.Layer = CollisionLayers.Unit;
        walker.Components.Add([new BoxCollider { Center = new(0, 1, 0), Size = new(1, 2, 1) }, Endless.Sway(new(4, 0, 0), 6)]);
        // The count starts at 0 and the stall is empty until the first use.
        var (nearby, count) = (new UIShowInVicinity { playerSpot = reader }, 0);
        gallery.Show("UIShowInVicinity\nAddInRuntime, Clear", new SceneObject("Stall")
        {
            Children = { walker, goods, Pieces.Range("Reader", reader, width: 2, height: 4) },
        }.With(nearby), () =>
        {
            // The list is cleared before the old goods are destroyed, so it keeps no pictures of
            // destroyed objects. The children are copied first because destroying them may change
            // the list.
            nearby.Clear();
            foreach (var old in goods.Transform.Children.ToArray()) old.Object.Destroy();
            // Goes 1, 2, 3 and back to 1.
            count = count % 3 + 1;
            var (row, coin) = (Row("icons/mushroom", count), Thing("icons/coin", 0.4f));
            // Adds a text to the goods and returns it. It starts transparent, like the pictures
            // below.
            WorldText Line(string text, float x, float y)
            {
                var line = new WorldText { Text = text, Style = new() { Size = 0.4f }, Color = Color.White.WithAlpha(0) };
                goods.Children.Add(new SceneObject(text) { Position = new(x, y, 0), Components = { line } });
                return line;
            }
            (row.Transform.LocalPosition, coin.Transform.LocalPosition) = (new(0, 2.2f, 0), new(-0.3f, 1.4f, 0));
            goods.Children.Add([row, coin]);
            // Runs after row and coin have been added, so it reaches both.
            foreach (var picture in goods.GetAllBelow<SpriteRenderer>()) picture.Color = Color.White.WithAlpha(0);
            nearby.AddInRuntime(PicturesOf(row));
            nearby.AddInRuntime(PictureOf(coin));
            // The price is 5 for each mushroom, so three cost 15.
            nearby.AddInRuntime(Line($"{count * 5}", 0.3f, 1.4f));
            nearby.AddInRuntime([Line("Mushrooms", 0, 3.2f), Line("fresh from the grove", 0, 2.8f)]);
            // The pig may already be near when the goods change, so its place is checked again
            // right away.
            nearby.CheckIfPlayerCollided();
        });
    }
}
