/*
 * Builds the walls, towers and town halls of the practice field as scene objects and wires their
 * components together. The public methods create the better structure as well as the first one,
 * and Offer places the better one on a building site that hangs, switched off, under the first.
 * Towers and halls share Build for their collider, shooting places and stairs, while a wall
 * assembles its own object with ranges and a repair zone. Offer works through the Object of both
 * structures, so each must already be part of a scene object when it is called.
 */
using Fenholt.Practice;
using static Fenholt.Scenes.PracticeValues;

namespace Fenholt.Scenes;

/// <summary>
/// Walls, towers and town halls that exist for one day. Holding the use key at one of them starts the construction of a better one.
/// </summary>
static class SimpleStructures
{
    /// <summary>
    /// The inner call runs first and has no successor, so the second barricade gets 450 health and
    /// no offer. The outer one gets 300 and offers it.
    /// </summary>
    public static Barricade Wall() => Wall("buildings/barricade-1", Wall("buildings/barricade-2"));

    /// <summary>The wall turns outwards by itself. Its figure is mirrored, because the drawing faces the other way.</summary>
    static Barricade Wall(string picture, Barricade? better = null)
    {
        var rig = new Rig { Figure = picture, Layer = SortingLayer.Ground, Order = -5, HasRim = true };
        var looks = new BuildingLayer { rig = rig };
        // No stage has a sprite of its own. Each runs an action that changes the look of the rig,
        // in the order whole, damaged, very damaged.
        var stages = new SpriteStage
        {
            stages = [null, null, null],
            onSpriteChange = [[() => looks.Show(BuildingLook.Whole)], [() => looks.Show(BuildingLook.Damaged)], [() => looks.Show(BuildingLook.VeryDamaged)]],
        };
        var (wall, near, shake) = (
            new Barricade { MaxHealth = better is null ? StrongWallHealth : WallHealth }, new LightWeightSpotRange { layers = [CollisionLayers.Enemy] },
            new Shake());
        var repair = new BaseRepair { baseToRepair = wall, baseEnemySpotRange = near, healValue = RepairedEachSecond };
        var friends = new LightWeightSpotRange { layers = [CollisionLayers.Unit] };
        wall.figure = new("Figure") { Scale = new(-1, 1, 1), Components = { rig, looks, stages, new SpriteRenderer() } };
        // Only the figure shakes. The collider and the zones belong to the wall's object or its
        // other children and stay where they are.
        shake.objectToShake = wall.figure;
        var voice = new AudioManager();
        wall.OnRecieveDamage.Bind(() => voice.PlayAudio(Sounds.BlowOnWood));
        // The result is not kept, because adding the wall as a component is what gives it the
        // Object that Offer needs below.
        _ = new SceneObject("Wall")
        {
            Layer = CollisionLayers.Structure,
            Components =
            {
                wall, new StagingDestruction(), shake, new BoxCollider { Center = new(0, 1.6f, 0), Size = new(3, 3.2f, 1) }, Pieces.Heard(voice),
            },
            Children =
            {
                wall.figure, Pieces.Range("Enemies", near, width: 12, height: 4), Pieces.Range("Friends", friends, width: 6, height: 3),
                new SceneObject("Repair")
                {
                    Layer = CollisionLayers.Zone,
                    Components =
                    {
                        repair, new Menders { repair = repair, friends = friends },
                        Pieces.Ground(3),
                        new RepairInteractionZone { baseRepair = repair, maxRecruits = 2, interactionPriority = 4 },
                    },
                },
            },
        };
        if (better is not null) Offer(wall, better, signHeight: 4.6f);
        return wall;
    }

    public static Tower Tower() => Tower("buildings/tower-1", platform: 4, Tower("buildings/tower-2", platform: 4.4f));

    static Tower Tower(string picture, float platform, Tower? better = null)
    {
        var tower = new Tower { MaxHealth = better is null ? StrongTowerHealth : TowerHealth };
        // The same picture is built twice: the parapet parts at order 10 and all other parts at
        // -10. Units on the platform can so be drawn between the two.
        var front = BuildingTemplates.Layer("Front", picture, 10, BuildingTemplates.Parapet.Contains);
        var back = BuildingTemplates.Layer("Back", picture, -10, static part => !BuildingTemplates.Parapet.Contains(part));
        var voice = new AudioManagerTower();
        // Kept in a variable because the staged objects need the audio source in it. Single throws
        // unless there is exactly one.
        var heard = Pieces.Heard(voice);
        tower.stagedObjects = new()
        {
            structureForeground = front.Require<BuildingLayer>(), structureBackground = back.Require<BuildingLayer>(),
            damageSound = Sounds.BlowOnWood, source = heard.OfType<AudioSource>().Single(),
        };
        var cheer = new PoolAudioPlayer { _pool = Sounds.PigCheer, _manager = voice };
        tower.OnTowerEquip += cheer.PlayRandomAudioFromPool;
        Build("Tower", tower, new("Figure") { Children = { back, front } }, new(3, 6), [new(-0.7f, platform), new(0.7f, platform)]);
        // These can only be added after Build, which creates the tower's object.
        tower.Object.Components.Add([.. heard, cheer, tower.stagedObjects]);
        tower.Object.Children.Add(Stage.Lamp(0, 3, 7));
        if (better is not null) Offer(tower, better, signHeight: 9);
        return tower;
    }

    public static TownHall Hall()
    {
        var (hall, better) = (Hall(level: 0), Hall(level: 1));
        // Two scaffolds, at -3 and 3, suit the wide hall. The hall keeps the zone that Offer
        // returns; walls and towers ignore it.
        hall.levelUpBuildZone = Offer(hall, better, signHeight: 9, -3, 3);
        return hall;
    }

    static TownHall Hall(int level)
    {
        // Level 0 adds 4 on a level-up and level 1 adds 6. The level also picks the picture,
        // town-hall-1 for level 0, and the entry in Balconies, so a further level needs both.
        var hall = new TownHall { MaxHealth = 700, _addedCountOnLevelUp = 4 + 2 * level };
        Build("Town hall", hall, Stage.Thing($"buildings/town-hall-{level + 1}", 0, 0, order: -10), new(8, 6), TownHallTemplate.Balconies[level]);
        return hall;
    }

    /// <param name="places">Positions for units that shoot from the structure.</param>
    static void Build(string name, MannedBase structure, SceneObject figure, Vector2 size, Vector2[] places)
    {
        // One stand is made for each place, in the same order. The capacity and the recruits
        // allowed on the stairs come from the same array, so the three always agree.
        SceneObject[] stands = [.. places.Select(static place => new SceneObject("Place") { Position = new(place, 0) })];
        (structure.figure, structure.equipPoint, structure.PlacesCapacity) = (figure, [.. stands.Select(static place => place.Transform)], places.Length);
        _ = new SceneObject(name)
        {
            Layer = CollisionLayers.Structure,
            Components = { structure, new BoxCollider { Center = new(0, size.Y / 2, 0), Size = new(size, 1) } },
            Children =
            {
                figure, stands,
                new SceneObject("Stairs")
                {
                    Layer = CollisionLayers.Zone,
                    Components =
                    {
                        Pieces.Ground(3),
                        new ClimbZone { structure = structure, maxRecruits = places.Length, interactionPriority = 4 },
                    },
                },
            },
        };
    }

    /// <summary>The better structure is kept below the building site until the construction is finished.</summary>
    static BuildZone Offer(LevelledBase structure, LevelledBase better, float signHeight, params float[] scaffolds)
    {
        var (spot, voice) = (new PlayerSpotRange(), new AudioManager());
        // Without scaffold positions the site gets a single one in the middle, at 0.
        var site = ScaffoldTemplate.Site(width: 4, seconds: 10, scaffolds is [] ? [0] : scaffolds);
        // The better structure is switched off before it joins the site, and its level is one
        // above the structure it replaces.
        var zone = site.Require<BuildZone>();
        (zone.FinishedBuilding, better.Object.Active, better.level) = (better, false, structure.level + 1);
        site.Children.Add(better.Object);
        // The whole group starts inactive, site included, so neither the sign nor the building
        // zone works until levelUpFunc is activated.
        structure.levelUpFunc = new("Level up")
        {
            Active = false,
            Components = { new BaseLevelUp { spot = spot, audioMag = voice, clip = Sounds.Hammer }, Pieces.Heard(voice) },
            Children = { Pieces.UseRange("Near", spot, width: 4, signHeight, words: Phrase.Of("practice.hold-for-better")), site },
        };
        structure.Object.Children.Add(structure.levelUpFunc);
        return zone;
    }
}
