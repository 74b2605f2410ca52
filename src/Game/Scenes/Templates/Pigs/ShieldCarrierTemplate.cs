/*
 * Builds a pig that guards instead of striking: it gets no HandToHand, and its states come from
 * Mind. Three ranges are shared between the states, which read them, and the scene objects that
 * give them their size. Damage, loss and recovery of the shield are events of the carrier; Build
 * binds them to animation, particles and sound once the pig is assembled, since the voice is found
 * only then.
 */
namespace Fenholt.Scenes;

/// <summary>Has no weapon, but stops attacks with his shield.</summary>
public static class ShieldCarrierTemplate
{
    public static SceneObject Build()
    {
        // Each row holds a group, a look and the changes it makes to the figure. Damage adds up:
        // Cracked shows one crack, Battered shows both, and Gone takes the part "tool-back" away.
        var rig = UnitParts.Body("figures/shield-carrier", new()
        {
            { "Shield", "Whole", "" },
            { "Shield", "Cracked", "shield-crack-1" },
            { "Shield", "Battered", "shield-crack-1 shield-crack-2" },
            { "Shield", "Gone", "-tool-back" },
        }, "figures/shield-extras");
        var anim = new ShieldCarrierAnimationController();
        var wounds = new WoundSpriteHandler();
        var carrier = new ShieldCarrier { Movement = UnitParts.Legs(), anim = anim, _wounds = [wounds], shieldRecoveryTime = 20 };
        var shield = new Shield { shieldCarrier = carrier, body = rig };
        // ShowStrength is also bound to the "shield" event, so a clip can choose the moment when
        // the shield's look is brought up to date.
        var animator = new Animator { Controller = s_moves, Events = { { "pastime", anim.StopIdleAnimation }, { "shield", shield.ShowStrength } } };
        Pieces.OnSteps(carrier.Movement, anim.Walk);

        // Widths grow from near (3.6) over spot (8) to sight (18). Mind and Pieces.Range must get
        // the same instances, or the states would watch ranges that sense nothing.
        var (near, spot, sight) = (new SpotRange(), new SpotRange(), new SpotRange());
        // ToArray matters: Select is lazy, so without it the loop in the break handler would make
        // new bursts instead of playing those placed in the scene.
        var (sparks, pieces) = (Pieces.Burst("effects/particles/spark", 5, 6), s_pieces.Select(static piece => Pieces.Burst(piece, 3, 7)).ToArray());
        var pig = UnitParts.Assemble(
            DataStrings.Units.ShieldBearer,
            carrier,
            rig,
            animator,
            anim,
            UnitParts.Wounds(wounds),
            Mind(carrier, shield, near, spot, sight),
            new SceneObject("Shield") { Position = new(0.8f, 1.2f, 0), Components = { shield, sparks, pieces } },
            Pieces.Range("Close", near, width: 3.6f, height: 4, layer: CollisionLayers.UnitSense),
            Pieces.Range("Spot", spot, width: 8, height: 4, layer: CollisionLayers.UnitSense),
            Pieces.Range("Sight", sight, width: 18, height: 6, layer: CollisionLayers.UnitSense));
        var voice = pig.GetBelow<AudioManager>(includeInactive: true)!;
        carrier.onShieldDamage.Bind(() =>
        {
            anim.Block();
            sparks.Play(withChildren: false);
            shield.ShowStrength();
            voice.PlayAudio(Sounds.BlowOnIron);
        });
        // Plays the burst of each shield picture, three in all, and then updates the look of the
        // shield.
        carrier.onShieldBreak.Bind(() =>
        {
            anim.SetHasShield(false);
            foreach (var piece in pieces) piece.Play(withChildren: false);
            shield.ShowStrength();
            voice.PlayAudio(Sounds.ShieldBreaks);
        });
        // Unlike the two handlers above, this one does not call ShowStrength; the "shield" event
        // of the animator is the other way to it.
        carrier.onShieldRecovery.Bind(() =>
        {
            anim.SetHasShield(true);
            voice.PlayAudio(Sounds.Equip);
        });
        return pig;
    }

    /// <summary>
    /// Creates the states and links them. They refer to each other in circles, so some links can be
    /// set only after both ends exist. Needs carrier.anim, which Build sets when it creates the
    /// carrier.
    /// </summary>
    static StateManager Mind(ShieldCarrier carrier, Shield shield, SpotRange near, SpotRange spot, SpotRange sight)
    {
        var flee = new ShieldCarrierFleeState { stateID = "flee", recruit = carrier };
        var change = new ClassChangeState { stateID = "class-change", recruit = carrier, closeSpot = near };
        var sacrifice = new SacrificeState { stateID = "sacrifice", recruit = carrier, closeSpot = near };
        var pastime = new ShieldCarrierIdleAnimationStates { stateID = "pastime", animationController = carrier.anim };
        var stroll = new ShieldCarrierIdleWalkState { stateID = "stroll", recruit = carrier, maxWalkDistance = 4 };
        var defence = new ShieldCarrierDefenceState { stateID = "defence", spot = spot, shield = shield };
        var inGroup = new ShieldCarrierDefenceInGroupState { stateID = "defence-in-group", _closeSpot = near, _shield = shield };
        // Search and inGroup point to each other: search takes inGroup here, and inGroup gets its
        // link back in the next statement.
        var search = new ShieldCarrierSearchForDefenceState { stateID = "search", _sightSpot = sight, _closeSpot = near, _defenceInGroupState = inGroup };
        inGroup._searchState = search;
        // Idle is the hub: it holds the other states it can hand over to, apart from inGroup,
        // which is linked through search. It is created late because its initializer needs them.
        var idle = new ShieldCarrierIdleState
        {
            stateID = "idle", recruit = carrier, shieldCarrier = carrier, spot = spot, greatSpot = sight, maxTimeToIdleWalk = 20,
            defenceState = defence, _searchForDefenceState = search, idleWalkState = stroll, fleeState = flee, classChangeState = change,
            templeState = sacrifice, idleAnimState = pastime,
        };
        (flee.idleState, stroll.idleState, change.idleState, sacrifice.idleState, pastime.idleState) = (idle, idle, idle, idle, idle);
        // These three share the base class ShieldCarrierState, so one loop can give them the way
        // back to idle and their pig.
        foreach (var state in (ShieldCarrierState[])[defence, inGroup, search]) (state.idleState, state.recruit) = (idle, carrier);
        // A new state has to be passed here too, not just linked from idle, so that the mind is
        // given it.
        return Pieces.Mind(idle, flee, defence, search, inGroup, stroll, change, sacrifice, pastime);
    }

    static readonly string[] s_pieces = ["effects/pieces-shield/piece-1", "effects/pieces-shield/piece-2", "effects/pieces-shield/piece-3"];

    /// <summary>
    /// Body and shield move in separate layers. "Guard" takes Idle to Brace and Carry to Raise; if
    /// "Walking" follows, the body runs while the shield stays raised until "Guard" is cleared.
    /// NoShield has weight 0, so Cower does not show until that weight is raised.
    /// </summary>
    static readonly AnimatorController s_moves = new()
    {
        Bools = ["Walking", "Guard"],
        Triggers = ["Sit", "StandUp", "TakeDamage", "Block", "TakeShield", .. UnitParts.Deaths],
        Ints = ["IdleNumber=-1"],
        Floats = ["Beat", "Speed=1"],
        States =
        {
            UnitParts.Dies(),
            new AnimatorState("Idle", PigClips.Idle) { StartBy = "Beat" }.To("Run", "Walking").To("Brace", "Guard").To("Sit", "Sit", fade: 0.3f)
                .To("LookAround", "IdleNumber = 0").To("Stretch", "IdleNumber = 1"),
            UnitParts.Runs("Walking"),
            new AnimatorState("Brace", ShieldClips.Brace) { StartBy = "Beat" }.To("Run", "Walking").To("Idle", "!Guard"),
            new AnimatorState("Sit", PigClips.Sit).To("Run", "Walking").To("Brace", "Guard").To("Idle", "StandUp", fade: 0.3f),
            UnitParts.Pastime(PigClips.LookAround, "Walking", "Guard"), UnitParts.Pastime(PigClips.Stretch, "Walking", "Guard"),
            UnitParts.Fallen(),
        },
        Layers =
        [
            new AnimatorLayer("NoShield", weight: 0) { new AnimatorState("Cower", ShieldClips.Cower) },
            new AnimatorLayer("Shield")
            {
                new AnimatorState("Carry", ShieldClips.Carry).To("Raise", "Guard").To("TakeShield", "TakeShield"),
                new AnimatorState("Raise", ShieldClips.Raise).To("Carry", "!Guard"),
                new AnimatorState("TakeShield", ShieldClips.TakeShield).Then("Carry"),
            },
            Pieces.Wince(ShieldClips.Block, "Block"),
            Pieces.Wince(PigClips.Hurt, "TakeDamage"),
        ],
    };
}
