/*
 * Gives barricades a type of their own, with all behaviour inherited from BaseEntity.
 */
using Fenholt.Level;

namespace Fenholt.Buildings;

public class BuildingBarricade : BaseEntity;
